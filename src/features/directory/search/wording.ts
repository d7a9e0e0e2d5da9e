import type { OpcaoGuiaMedico } from '../home/options';

const SERVICO = {
  label: 'Serviço',
  any: 'Selecione um serviço',
  missing: 'Especifique um serviço',
  none: 'Nenhuma especialidade foi encontrada para a cidade selecionada.',
};

const OWN: Partial<Record<OpcaoGuiaMedico['option'], typeof SERVICO>> = {
  Medicos: {
    label: 'Especialidade',
    any: 'Selecione uma especialidade',
    missing: 'Especifique uma especialidade',
    none: 'Nenhum tipo de serviço foi encontrado para a cidade selecionada.',
  },
  Medicos_Clinicas_Outros_Profissionais: {
    label: 'Especialidade/Serviço',
    any: 'Selecione uma especialidade/serviço',
    missing: 'Especifique uma especialidade/serviço',
    none: 'Nenhuma especialidade/serviço foi encontrado para a cidade selecionada.',
  },
};

/** What the specialty is called for that type of provider. */
export const wordingOf = ({ option }: OpcaoGuiaMedico) => OWN[option] ?? SERVICO;

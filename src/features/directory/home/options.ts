import type { Maybe } from '@/core/maybe';
import type { RegraGuiaMedico } from '@/core/member';

const opcao = <Name extends string>(option: Name, label: string, tipoPrestador: number[]) => ({
  option,
  label,
  tipoPrestador,
});

/** What can be searched for, with the back end's codes of provider types. */
export const OPCOES_GUIA_MEDICO = {
  urgencia: opcao('Urgencia_Emergencia', 'Urgências e emergências', [2, 4, 10, 11, 12]),
  profissionais: opcao(
    'Medicos_Clinicas_Outros_Profissionais',
    'Médicos / Clínicas / Outros Profissionais',
    [1, 4, 5, 13, 14, 15, 16, 17],
  ),
  hospitais: opcao('Hospitais', 'Hospitais', [2, 10]),
  // Spelled as the cooperatives' rules name it.
  laboratorios: opcao('Laboratarios', 'Laboratórios / Centro de Diagnósticos', [3, 6]),
  medicos: opcao('Medicos', 'Médicos', [1]),
  clinicas: opcao('Clinicas', 'Clínicas', [4, 6, 13, 14, 15, 16, 17]),
  outros: opcao('Outros_Profissionais', 'Outros Profissionais', [5, 8, 15]),
};

export type OpcaoGuiaMedico = (typeof OPCOES_GUIA_MEDICO)[keyof typeof OPCOES_GUIA_MEDICO];

const { urgencia, profissionais, hospitais, laboratorios, medicos, clinicas, outros } =
  OPCOES_GUIA_MEDICO;

export const USUAL_ROWS = [[urgencia], [hospitais, medicos], [laboratorios], [clinicas, outros]];
export const ALTERNATIVE_ROWS = [[urgencia], [profissionais], [hospitais, laboratorios]];

interface Plano {
  /** Only providers that serve `plano`. */
  filtroRede: boolean;
  plano?: string;
}

export interface FiltroMenuGuiaMedico extends Plano {
  urgenciaEmergencia: boolean;
  tipoPrestador: number[];
  /** A cooperative with rules may have none for this option: then no field is required. */
  camposObrigatoriosEspecificos: { temRegra: boolean; camposObrigatorios?: RegraGuiaMedico };
}

/** There are too many of these to list a whole city's. */
const NUMEROUS: OpcaoGuiaMedico[] = [hospitais, medicos, profissionais];

/** What the search form is opened with. */
export function formParamsOf(
  tipo: OpcaoGuiaMedico,
  plano: Plano,
  regras: Maybe<RegraGuiaMedico[]>,
) {
  const urgenciaEmergencia = tipo === urgencia;
  // A single rule counts as none.
  const temRegra = !urgenciaEmergencia && (regras?.length ?? 0) > 1;
  const camposObrigatorios = temRegra
    ? regras?.find((regra) => regra.opcao === tipo.option)
    : undefined;
  const filtro: FiltroMenuGuiaMedico = {
    ...plano,
    urgenciaEmergencia,
    tipoPrestador: tipo.tipoPrestador,
    camposObrigatoriosEspecificos: { temRegra, camposObrigatorios },
  };
  return { tipo, filtro, filtroObrigatorio: temRegra || NUMEROUS.includes(tipo) };
}

export type FormParams = ReturnType<typeof formParamsOf>;

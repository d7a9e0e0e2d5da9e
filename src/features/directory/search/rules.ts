import { REQUIRED, type Rule } from '@/forms/Form';
import type { FormParams } from '../home/options';
import { isChosen } from '../records';
import { wordingOf } from './wording';

const isTelling = (text?: string) => (text?.trim().length ?? 0) >= 3;

/** What a search must say besides its city. */
export function rulesOf({ tipo, filtro, filtroObrigatorio }: FormParams): Record<string, Rule> {
  if (filtro.urgenciaEmergencia) return {};
  const { temRegra, camposObrigatorios: regra } = filtro.camposObrigatoriosEspecificos;

  /** Without a rule of the cooperative, any one of the three fields will do. */
  const isTooWide = ({ especialidade, nome, bairro }: Parameters<Rule>[1]) =>
    filtroObrigatorio &&
    !temRegra &&
    !(isChosen(especialidade) || isTelling(nome) || isTelling(bairro));

  const text =
    (field: 'bairro' | 'nome'): Rule =>
    (value: string | undefined, values) => {
      if (!value?.trim()) return regra?.[field] ? REQUIRED : undefined;
      const matters = regra?.[field] || isTooWide(values);
      return matters && !isTelling(value) ? `Informe o ${field}` : undefined;
    };

  return {
    bairro: text('bairro'),
    nome: text('nome'),
    especialidade: (value, values) =>
      !isChosen(value) && (regra?.especialidade || isTooWide(values))
        ? wordingOf(tipo).missing
        : undefined,
  };
}

import type { Maybe } from '@/core/maybe';
import type { Singular } from '@/core/member';
import { Situacao } from '../situations/autorizacao';
import { getListSituacao } from '../situations/getListSituacao';

export interface Choice<Value> {
  label: string;
  value: Value;
}

const ANY = { label: 'Qualquer', value: 0 };

export const getListOptionPeriodo = (): Choice<number>[] => [
  ANY,
  { label: 'Última semana', value: 7 },
  { label: 'Último mês', value: 30 },
];

/** The two pending situations bear one name. */
export const SUFFIXES: Record<string, string | undefined> = {
  [Situacao.PENDENTE]: ' (justificativa)',
  [Situacao.PENDENTE_OUTRO]: ' (documentação)',
};

export const getListOptionSituacao = (singular: Maybe<Singular>): Choice<number | string>[] => [
  ANY,
  ...getListSituacao(singular).map(({ situacao, situacaoDesc }) => ({
    label: situacaoDesc + (SUFFIXES[situacao] ?? ''),
    value: situacao,
  })),
];

/** The home counts codes as texts, where a cooperative's own entry may be a number. */
export const optionFor = <Value>(options: Choice<Value>[], value: unknown) =>
  options.find((option) => String(option.value) === String(value));

/** A choice in words. A value that came from the home and is no option keeps its former ones. */
export const labelFor = (options: Choice<unknown>[], value: unknown, former: Maybe<string>) =>
  (value ? (optionFor(options, value)?.label ?? former) : undefined) ?? ANY.label;

import type { Maybe } from '@/core/maybe';
import type { ItemSolicitacao } from '../records';
import { Situacao as Codigo } from '../situations/autorizacao';
import { Situacao } from '../situations/solicitacao';

/** One choice of the situation filter. The first, for all situations, has only its label. */
export interface OpcaoSituacao {
  label: string;
  tipoSituacao?: 'solicitacao' | 'autorizacao';
  value?: string;
  /** The situations of requests that mean the same as this code. */
  valueSolicitacao?: string[];
}

const SAME_FOR_REQUESTS = new Map<string | undefined, string[]>([
  [Codigo.EM_ANALISE, [Situacao.EM_ANDAMENTO]],
  [Codigo.PENDENTE, [Situacao.PENDENTE_ENVIO_FOTO, Situacao.PENDENTE_ENVIO_INFORMACAO]],
  [Codigo.CANCELADA, [Situacao.CANCELADA]],
]);

function optionOf({ solicitacao, autorizacao }: ItemSolicitacao): OpcaoSituacao {
  const { situacao, situacaoDesc } = autorizacao ?? solicitacao ?? {};
  const value = situacao || undefined;
  const label = situacaoDesc || value || '';
  return autorizacao
    ? { tipoSituacao: 'autorizacao', value, label, valueSolicitacao: SAME_FOR_REQUESTS.get(value) }
    : { tipoSituacao: 'solicitacao', value, label };
}

/** The situations that occur in a list, each once. */
export function opcoesFiltro(items: ItemSolicitacao[]): OpcaoSituacao[] {
  const all: OpcaoSituacao[] = [{ label: 'Todas as situações' }, ...items.map(optionOf)];
  const folded = all.flatMap(({ valueSolicitacao = [] }) => valueSolicitacao);
  return all
    .filter((option) => option === all.find(({ value }) => value === option.value))
    .filter(({ value }) => !value || !folded.includes(value));
}

export function filtrarSolicitacoes(items: ItemSolicitacao[], option?: Maybe<OpcaoSituacao>) {
  if (!option?.value || !option.tipoSituacao) return items;
  const { tipoSituacao, value, valueSolicitacao = [] } = option;
  const [codes, names] =
    tipoSituacao === 'autorizacao' ? [[value], valueSolicitacao] : [[], [value]];
  return items.filter(({ solicitacao, autorizacao }) =>
    autorizacao
      ? codes.some((code) => code === autorizacao.situacao)
      : names.some((name) => name === solicitacao?.situacao),
  );
}

import { dateUsToDate, instantOf, validDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { readDay } from '../../dates';
import type { Autorizacao, HistoricoSituacao, ItemSolicitacao } from '../../records';
import { IS_ANALISE } from '../../situations/autorizacao';

export interface TimelineEntry {
  situacaoDesc: Maybe<string>;
  date: Date | undefined;
  /** The situation of the moment. */
  active?: boolean;
}

const itemAtivo = ({ autorizacao, solicitacao }: ItemSolicitacao, step: HistoricoSituacao) =>
  autorizacao
    ? step.situacaoAutorizacao === autorizacao.situacao
    : step.situacaoSolicitacao === solicitacao?.situacao;

/** What an authorization without a history tells of itself. */
const ownDates = ({ situacaoDesc, dataSolicitacao, dataPrazoTotal }: Autorizacao) =>
  [
    { situacaoDesc, date: readDay(dataSolicitacao), active: true },
    { situacaoDesc: 'Prazo para liberação', date: validDate(dateUsToDate(dataPrazoTotal)) },
  ].filter((entry) => entry.situacaoDesc && entry.date);

export function timelineOf(item: ItemSolicitacao, steps: HistoricoSituacao[]): TimelineEntry[] {
  const { autorizacao } = item;
  const entries = steps.map((step, place) => ({
    situacaoDesc: step.situacaoDesc,
    date: validDate(instantOf(step.dataSolicitacao)),
    active: place === 0 && itemAtivo(item, step),
  }));

  const forecast = IS_ANALISE(autorizacao?.situacao) && autorizacao?.dataPrevisaoConclusao;
  if (forecast)
    return [
      { situacaoDesc: 'Data de previsão de conclusão', date: validDate(instantOf(forecast)) },
      ...entries,
    ];
  return autorizacao && entries.length === 0 ? ownDates(autorizacao) : entries;
}

import type { Maybe } from '@/core/maybe';
import type { MedicoAgenda, RetornoAgenda, SolicitacaoAgenda } from './records';

/** A counter that is missing is neither 0 nor above it. */
export const some = (count: Maybe<number>) => (count ?? 0) > 0;

export const isCancelled = ({ qtCanceladosApp }: SolicitacaoAgenda) => some(qtCanceladosApp);

/** The member has taken this date, whether or not the office has confirmed it. */
export const isAccepted = ({ txSiglaSituacaoAtendimento: code }: RetornoAgenda) =>
  code === 'AU' || code === 'AC';

const OFFICE = ['cdCooperado', 'txNomeCooperado', 'cdLocalAtendimento', 'cdLogin'] as const;

/** One doctor may answer from several offices. */
export const isSameOffice = (a: MedicoAgenda, b: MedicoAgenda) =>
  OFFICE.every((field) => a[field] === b[field]);

/** A request in the list, by an id that notifications write as a text. */
export const requestIn = (
  list: Maybe<SolicitacaoAgenda[]>,
  id: SolicitacaoAgenda['cdInternoAtendimento'],
) => list?.find(({ cdInternoAtendimento }) => `${cdInternoAtendimento}` === `${id}`);

import type { Loaded } from '@/core/hooks';
import { success } from '@/core/http';
import type { Cartao } from '@/core/member';
import { getState } from '@/core/store';
import { type GroupedItem, isMeantBy, type Meant } from '../items';
import { useSought } from '../useSought';
import { getTodasSolicitacoes } from './services';
import type { Params } from './useLiberacoes';

interface Liberacoes {
  list: Omit<Loaded<GroupedItem[]>, 'update'>;
  isNarrowed: boolean;
}

async function findHolder(cartao: Cartao, meant: Meant) {
  // The list that has just opened is that of their own.
  if (cartao.numero === getState().beneficiario.usuario?.cartao) return success(undefined);
  const list = await getTodasSolicitacoes(cartao.numero);
  return list.ok ? success(list.data.some(isMeantBy(meant)) ? cartao : undefined) : list;
}

/** Turns to the card of the request that a notification, or the home's notice, is about. */
export function useNotifiedCard(
  { notification, sentFor }: Params,
  { list, isNarrowed }: Liberacoes,
  turnTo: (cartao: Cartao) => void,
) {
  const { solicitacao, protocolo } = notification ?? {};
  const isAsked = !sentFor && !isNarrowed && Boolean(solicitacao ?? protocolo);
  const { answer, ...sought } = useSought({
    look: findHolder,
    meant: isAsked ? { solicitacao, protocolo } : undefined,
    list,
    isHere: list.data?.some(({ refresh }) => refresh) === true,
    onFound: turnTo,
  });
  return { ...sought, notified: answer?.found };
}

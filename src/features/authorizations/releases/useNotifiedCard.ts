import { useState } from 'react';
import { type Loaded, useLoad } from '@/core/hooks';
import { type Outcome, quietly, success } from '@/core/http';
import type { Cartao } from '@/core/member';
import { getState } from '@/core/store';
import { clock } from '@/platform/clock';
import { type GroupedItem, isMeantBy, type Meant } from '../items';
import { getTodasSolicitacoes } from './services';
import type { Params } from './useLiberacoes';

interface Liberacoes {
  list: Omit<Loaded<GroupedItem[]>, 'update'>;
  isNarrowed: boolean;
}

/** Milliseconds. Who has waited that long is shown the list that is there. */
const PATIENCE = 10_000;

type Found = { cartao?: Cartao };

/** Asks the member's other cards for the request. One whose list fails or is late doesn't have it. */
const findCartao = (meant: Meant) =>
  new Promise<Outcome<Found>>((resolve) => {
    const { cartoes, usuario } = getState().beneficiario;
    const end = (cartao?: Cartao) => resolve(success({ cartao }));
    const look = async (cartao: Cartao) => {
      const list = await getTodasSolicitacoes(cartao.numero);
      if (list.ok && list.data.some(isMeantBy(meant))) end(cartao);
    };
    const others = (cartoes ?? []).filter(({ numero }) => numero !== usuario?.cartao);
    clock.after(PATIENCE, end);
    void Promise.all(others.map((each) => quietly(() => look(each)))).then(() => end());
  });

/**
 * A notification, or the home's notice, names its request alone, and any card may have that. Where the list that opens
 * first doesn't, the others are asked, unless the member goes their own way meanwhile: `letGo`.
 */
export function useNotifiedCard(
  { notification, sentFor }: Params,
  { list, isNarrowed }: Liberacoes,
  turnTo: (cartao: Cartao) => void,
) {
  const { solicitacao, protocolo } = notification ?? {};
  const isAsked = !sentFor && !isNarrowed && Boolean(solicitacao ?? protocolo);
  const [found, settle] = useState<Found>();
  const isHere = list.data?.some(({ refresh }) => refresh);
  const isSought = isAsked && list.data && !isHere && !found;
  const search = useLoad(findCartao, isSought && [{ solicitacao, protocolo }]);
  const answer = isHere ? {} : search.data;
  if (!found && answer) {
    settle(answer);
    if (answer.cartao) turnTo(answer.cartao);
  }

  return {
    list: isSought ? { ...list, data: undefined, isLoading: true } : list,
    notified: found?.cartao,
    letGo: () => settle(found ?? {}),
  };
}

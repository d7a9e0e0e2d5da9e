import { groupByDate, instantOf, validDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { type Cartao, nameOf } from '@/core/member';
import { getState } from '@/core/store';
import { generateUniqueKey } from '@/core/util/uniqueKey';
import { readDay } from './dates';
import type { ItemSolicitacao } from './records';

/** Adds what list and detail show of either half; the authorization's word comes first. */
export function groupItem(item: ItemSolicitacao, cartoes?: Maybe<Cartao[]>): ItemSolicitacao {
  const { solicitacao, autorizacao } = item;
  const date = autorizacao?.dataSolicitacao
    ? readDay(autorizacao.dataSolicitacao)
    : validDate(instantOf(solicitacao?.tsSituacao));
  const cartao = cartoes?.find(({ numero }) => numero === autorizacao?.numeroCartao);

  return {
    ...item,
    date: date?.toISOString(),
    solicitante: autorizacao?.solicitante ?? {
      nome: solicitacao?.nomeSolicitante,
      conselho: solicitacao?.conselhoSolicitante,
      inscricao: solicitacao?.codigoSolicitante,
      uf: solicitacao?.ufSolicitante,
    },
    numeroAutorizacao: autorizacao?.autorizacao || solicitacao?.autorizacao,
    numeroProtocolo: autorizacao?.protocolo || solicitacao?.protocolo || solicitacao?.id,
    nomeBeneficiario: nameOf(cartao) || solicitacao?.nomeBeneficiario,
  };
}

export type GroupedItem = ItemSolicitacao & { id: string; showDate?: boolean };

/** The rows of a list, in the order given. */
export const groupItems = (
  items: ItemSolicitacao[],
  cartoes = getState().beneficiario.cartoes,
): GroupedItem[] =>
  groupByDate(
    items.map((item) => ({ ...groupItem(item, cartoes), id: generateUniqueKey() })),
    'date',
  );

/** Marks the request that an opened notification is about. */
export function setNotification(
  items: ItemSolicitacao[],
  notification?: Maybe<{ solicitacao?: Maybe<string> }>,
): ItemSolicitacao[] {
  const id = notification?.solicitacao;
  const isMeant = ({ solicitacao }: ItemSolicitacao) => String(solicitacao?.id) === String(id);
  if (!id || !items.some(isMeant)) return items;
  return items.map((item) => ({ ...item, refresh: isMeant(item) }));
}

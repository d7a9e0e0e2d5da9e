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

/** What leads to a request names it by its id, or by its protocol alone. */
export interface Meant {
  solicitacao?: Maybe<string>;
  protocolo?: Maybe<string>;
}

export const isMeantBy =
  ({ solicitacao: id, protocolo }: Meant) =>
  ({ solicitacao, autorizacao }: ItemSolicitacao) =>
    id
      ? String(solicitacao?.id) === String(id)
      : [solicitacao?.protocolo, autorizacao?.protocolo].includes(protocolo);

/** Marks the request that an opened notification is about. */
export function setNotification(
  items: ItemSolicitacao[],
  notification: Maybe<Meant>,
): ItemSolicitacao[] {
  if (!notification?.solicitacao && !notification?.protocolo) return items;
  const isMeant = isMeantBy(notification);
  if (!items.some(isMeant)) return items;
  return items.map((item) => ({ ...item, refresh: isMeant(item) }));
}

import { useInView, useOnce } from '@/core/hooks';
import { quietly } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import { getState } from '@/core/store';
import { parseJson } from '@/core/util/json';
import type { Autorizacao } from '../records';
import type { NotificacaoAutorizacao } from '../routes';
import { getAutorizacao } from '../services';

/** Push services hand the record over as it is, or written out as a text. */
function numberIn({ autorizacao }: NotificacaoAutorizacao) {
  const record = typeof autorizacao === 'string' ? parseJson(autorizacao) : autorizacao;
  return String(Object(record).autorizacao ?? autorizacao);
}

/** A notification doesn't say whose it is: any card of the family may have it. */
async function findOfFamily(numero: string) {
  for (const { numero: cartao } of getState().beneficiario.cartoes ?? []) {
    const found = await quietly(() => getAutorizacao(cartao, numero));
    if (found.ok && found.data) return found.data;
  }
  return undefined;
}

/** Opens the authorization of a tapped notification, once, whatever the list of that moment holds. */
export function useOpenNotified(
  notification: NotificacaoAutorizacao | undefined,
  list: Autorizacao[] | undefined,
  open: (autorizacao: Autorizacao, family: Maybe<Cartao[]>) => void,
) {
  const isInView = useInView();

  async function openMeant(meant: NotificacaoAutorizacao) {
    const numero = numberIn(meant);
    const listed = list?.find(({ autorizacao }) => autorizacao === numero);
    const found = listed ?? (await findOfFamily(numero));
    if (found && isInView()) open(found, getState().beneficiario.cartoes);
  }
  useOnce(notification?.autorizacao ? notification : undefined, openMeant, list !== undefined);
}

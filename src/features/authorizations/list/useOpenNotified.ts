import { type Loaded, useOnce } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import { getState } from '@/core/store';
import { parseJson } from '@/core/util/json';
import type { Autorizacao } from '../records';
import type { NotificacaoAutorizacao } from '../routes';
import { getAutorizacao } from '../services';
import { useSought } from '../useSought';

/** Push services hand the record over as it is, or written out as a text. */
function numberIn(autorizacao: NonNullable<NotificacaoAutorizacao['autorizacao']>) {
  const record = typeof autorizacao === 'string' ? parseJson(autorizacao) : autorizacao;
  return String(Object(record).autorizacao ?? autorizacao);
}

const findAutorizacao = (cartao: Cartao, numero: string) => getAutorizacao(cartao.numero, numero);

/** Opens the authorization of a tapped notification, once, whatever the list of that moment holds. */
export function useOpenNotified(
  notification: NotificacaoAutorizacao | undefined,
  list: Loaded<Autorizacao[]>,
  open: (autorizacao: Autorizacao, family: Maybe<Cartao[]>) => void,
) {
  const meant = notification?.autorizacao ? numberIn(notification.autorizacao) : undefined;
  const listed = list.data?.find(({ autorizacao }) => autorizacao === meant);
  const { answer, ...sought } = useSought({
    look: findAutorizacao,
    meant,
    list,
    isHere: meant !== undefined && listed !== undefined,
  });
  const found = listed ?? answer?.found;

  const openFound = () => found && open(found, getState().beneficiario.cartoes);
  useOnce(meant ? notification : undefined, openFound, answer !== undefined);
  return sought;
}

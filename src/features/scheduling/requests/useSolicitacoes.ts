import { useEffect, useEffectEvent, useRef } from 'react';
import { useInView, useLoadByKey } from '@/core/hooks';
import { success } from '@/core/http';
import { useNavigation, useParams } from '@/core/navigation';
import { useUsuario } from '@/core/slices';
import { createEvent } from '@/platform/event';
import type { PushData } from '@/platform/push';
import { addToCalendar } from './calendar';
import type { ListaAgenda } from './records';
import type { AgendaOnlineRoutes } from './routes';
import { listarAgenda } from './services';

/** For the list, to which the member may have returned before the answer came. */
export const requestChanged = createEvent<[]>();

/**
 * The family's requests. A notification that opened them puts its appointment into the calendar,
 * and leads on to its request.
 */
export function useSolicitacoes() {
  const navigation = useNavigation<AgendaOnlineRoutes>();
  const { notification } = useParams<AgendaOnlineRoutes['AgendaOnline']>();
  const own = useUsuario()?.cartao ?? '';
  const isInView = useInView();

  async function load(numero: string) {
    const outcome = await listarAgenda(numero);
    return outcome.ok ? success({ ...outcome.data, askedFor: notification }) : outcome;
  }
  const list = useLoadByKey(own, load, { onReturn: true, refresh: notification });

  const reloadInView = useEffectEvent(() => void (isInView() && list.reload()));
  useEffect(() => requestChanged.on(reloadInView), []);

  // Only the list knows whose request it is, and only one that is newer than the notification.
  const openRequest = useEffectEvent((pushed: PushData, { listEmAndamento }: ListaAgenda) => {
    const id = pushed.cdInternoAtendimento;
    if (!id || !isInView()) return;
    const listed = listEmAndamento?.find((each) => `${each.cdInternoAtendimento}` === `${id}`);
    navigation.navigate('AgendaDetails', {
      consulta: listed ?? { ...pushed, cdInternoAtendimento: id },
      cartao: { numero: listed?.txNumCarteira ?? own },
    });
  });

  const noted = useRef<PushData>(undefined);
  useEffect(() => {
    if (!notification || noted.current === notification) return;
    noted.current = notification;
    void addToCalendar(notification);
  }, [notification]);

  const opened = useRef<PushData>(undefined);
  const { data } = list;
  useEffect(() => {
    if (!data?.askedFor || opened.current === data.askedFor) return;
    opened.current = data.askedFor;
    openRequest(data.askedFor, data);
  }, [data]);

  return list;
}

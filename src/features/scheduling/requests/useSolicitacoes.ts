import { useEffect, useEffectEvent, useRef } from 'react';
import { useInView, useLoad } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { useUsuario } from '@/core/slices';
import type { PushData } from '@/platform/push';
import { solicitacoesAgenda } from '../topics';
import { addToCalendar } from './calendar';
import type { ListaAgenda } from './records';
import type { AgendaOnlineRoutes } from './routes';
import { listarAgenda } from './services';
import { requestIn } from './solicitacao';

/**
 * The family's requests. A notification that opened them puts its appointment into the calendar,
 * and leads on to its request.
 */
export function useSolicitacoes() {
  const navigation = useNavigation<AgendaOnlineRoutes>();
  const { notification } = useParams<AgendaOnlineRoutes['AgendaOnline']>();
  const own = useUsuario()?.cartao ?? '';
  const isInView = useInView();
  // The doctors' offices answer at any time.
  const list = useLoad(listarAgenda, [own], { of: solicitacoesAgenda, isShared: true });

  useEffect(() => {
    if (notification) void addToCalendar(notification);
  }, [notification]);

  // Only the list knows whose request it is.
  const openRequest = useEffectEvent((pushed: PushData, { listEmAndamento }: ListaAgenda) => {
    const id = pushed.cdInternoAtendimento;
    if (!id || !isInView()) return;
    const listed = requestIn(listEmAndamento, id);
    navigation.navigate('AgendaDetails', {
      consulta: listed ?? { ...pushed, cdInternoAtendimento: id },
      cartao: { numero: listed?.txNumCarteira ?? own },
    });
  });

  const isFollowed = useRef(false);
  const { data } = list;
  useEffect(() => {
    if (!notification || !data || isFollowed.current) return;
    isFollowed.current = true;
    openRequest(notification, data);
  }, [notification, data]);

  return list;
}

import { useEffect } from 'react';
import { useLoad, useOnce } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { useUsuario } from '@/core/slices';
import { solicitacoesAgenda } from '../topics';
import { addToCalendar } from './calendar';
import type { AgendaOnlineRoutes } from './routes';
import { listarAgenda } from './services';
import { requestIn } from './solicitacao';

/**
 * The family's requests. A notification that opened them puts its appointment into the calendar,
 * and leads on to its request.
 */
export function useSolicitacoes() {
  const navigation = useNavigation<AgendaOnlineRoutes>();
  const { notification } = useParams<AgendaOnlineRoutes, 'AgendaOnline'>();
  const own = useUsuario()?.cartao ?? '';
  // The doctors' offices answer at any time.
  const list = useLoad(listarAgenda, [own], { of: solicitacoesAgenda, isShared: true });

  useEffect(() => {
    if (notification) void addToCalendar(notification);
  }, [notification]);

  // Only the list knows whose request it is.
  const openMeant = (meant: NonNullable<typeof notification>) => {
    const id = meant.cdInternoAtendimento;
    if (!id) return;
    const listed = requestIn(list.data?.listEmAndamento, id);
    navigation.navigate('AgendaDetails', {
      consulta: listed ?? { ...meant, cdInternoAtendimento: id },
      cartao: { numero: listed?.txNumCarteira ?? own },
    });
  };
  useOnce(notification, openMeant, list.data !== undefined);

  return list;
}

import { CommonActions } from '@react-navigation/native';
import type { ApiError } from '@/core/http';
import { useNavigation } from '@/core/navigation';
import { alerts } from '@/platform/alerts';
import { clock } from '@/platform/clock';
import type { AgendaMedicaRoutes, Mudanca } from './routes';
import { isRegraDaAgenda } from './services';

type Shown = Partial<AgendaMedicaRoutes['AgendaDetails'] & AgendaMedicaRoutes['AgendaHorarios']>;

/**
 * Tells the list of a change without going there: the member may return to it by any way. A change
 * that failed counts too, for it may be only its answer that was lost.
 */
export function useAvisarLista() {
  const navigation = useNavigation<AgendaMedicaRoutes>();

  return (agendado?: Mudanca['agendado']) => {
    const list = navigation.getState().routes.find(({ name }) => name === 'AgendaMedica');
    const mudanca: Mudanca = { refresh: clock.now(), agendado };
    if (list) navigation.dispatch({ ...CommonActions.setParams(mudanca), source: list.key });
  };
}

/** Closes what still shows a moved appointment at its old time, also under a member who went back. */
export function useFecharAgendamento() {
  const navigation = useNavigation<AgendaMedicaRoutes>();

  return (atendimentoId: string | undefined) => {
    const state = navigation.getState();
    const routes = state.routes.filter(({ name, params }) => {
      const { agenda, agendamento } = (params ?? {}) as Shown;
      const shown = name === 'AgendaDetails' ? agendamento : agenda;
      return !shown || shown.atendimentoId !== atendimentoId;
    });
    const reset = CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    navigation.dispatch({ ...reset, target: state.key });
  };
}

/** A toast passes too soon for a rule that the member has to act on. */
export function explicarRecusa(title: string, { code, message }: ApiError) {
  if (!isRegraDaAgenda(code)) return;
  void alerts.show({ title, message: message.replace(new RegExp(`^${code}: `), '') });
}

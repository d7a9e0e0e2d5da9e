import { useInView, usePress } from '@/core/hooks';
import { type ApiError, attempt, isFailureInView, type Outcome } from '@/core/http';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { generateUniqueKey } from '@/core/util/uniqueKey';
import { alerts } from '@/platform/alerts';
import { usePedido } from './draft';
import type { MedicoAgenda } from './records';
import type { AgendaOnlineRoutes, Busca } from './routes';
import { alertOf, askDoctors, type Contato, openRequest, savePatient } from './sending';

const NOT_SAVED =
  'Não foi possível salvar comunicar com o sistema de Agendamento Online, feche o aplicativo e tente novamente.';
const NOT_SENT = 'Não foi possível solicitar agendamento, tente novamente';
const SENT = [
  'Aguarde a disponibilização de datas dos médicos selecionados.',
  'Você receberá uma notificação quando o médico disponibilizar uma data.',
];

/** The answers that were told: who presses again on a slow line gets the same one. */
const told = new WeakSet<object>();

/** Sends a request. How it ended is told wherever the member is by then. */
export function useSolicitarAgenda(busca: Busca) {
  const navigation = useNavigation<AgendaOnlineRoutes>();
  const isInView = useInView();
  const { cartao } = busca;
  const { data, note, arrive } = usePedido(cartao.numero);

  const showList = () =>
    isInView() &&
    navigation.navigate('AgendaOnline', { sentFor: { id: generateUniqueKey(), cartao } });

  async function tellNotSent(error: ApiError) {
    await alerts.show({ ...alertOf(error, NOT_SENT), buttons: [{ text: 'Voltar' }] });
    // The list would show what may have been sent all the same.
    if (error.isUnknown) showList();
    // Also from the support page, which a failure has laid over this screen.
    else if (isInView() || isFailureInView())
      navigation.navigate('SolicitarAgendaForm', { cartao });
  }

  async function send(...args: Parameters<typeof request>) {
    note({ asked: data.medicos });
    const outcome = await attempt(() => request(...args));
    note({ asked: undefined });
    return outcome;
  }

  async function request(contato: Contato, medicos: MedicoAgenda[]): Promise<Outcome> {
    const saved = await savePatient(busca, contato);
    if (!saved.ok) {
      const { code, message } = saved.error;
      if (!saved.dropped) say('warning', code ? message : NOT_SAVED);
      return { ...saved, shown: true };
    }

    const opened = await openRequest(busca, contato, medicos, data.opened);
    if (opened.ok) note({ opened: opened.data });
    const sent = opened.ok ? await askDoctors(cartao.numero, opened.data, medicos) : opened;
    if (!sent.ok) {
      if (!sent.dropped) void tellNotSent(sent.error);
      return { ...sent, shown: true };
    }

    arrive(data.medicos);
    if (told.has(sent.data)) showList();
    else {
      told.add(sent.data);
      const message = [...SENT, sent.data.mensagemProtocolo].filter(Boolean).join('\n\n');
      void alerts.show({ title: 'Solicitação de agenda enviada!', message }).then(showList);
    }
    return sent;
  }

  return usePress(send);
}

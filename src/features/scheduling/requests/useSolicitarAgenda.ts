import { useInView, usePress } from '@/core/hooks';
import { isFailureInView, keepAsker, type Outcome } from '@/core/http';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { memberIdentity, sendings } from '@/core/session';
import { generateUniqueKey } from '@/core/util/uniqueKey';
import { alerts } from '@/platform/alerts';
import { usePedido } from './draft';
import type { MedicoAgenda } from './records';
import type { AgendaOnlineRoutes, Busca } from './routes';
import { alertOf, askDoctors, type Contato, openRequest, requestOf, savePatient } from './sending';

const NOT_SAVED =
  'Não foi possível salvar comunicar com o sistema de Agendamento Online, feche o aplicativo e tente novamente.';
const NOT_SENT = 'Não foi possível solicitar agendamento, tente novamente';
const SENT = [
  'Aguarde a disponibilização de datas dos médicos selecionados.',
  'Você receberá uma notificação quando o médico disponibilizar uma data.',
];

interface End {
  outcome: Outcome;
  /** Ends once the member has answered the alert that tells of it. */
  told?: Promise<unknown>;
}

/** Requests whose end nobody has read yet, by who sent them and what they say. */
const requests = new WeakMap<object, Map<string, Promise<End>>>();

/** Who presses for the same request again, from whichever screen, gets the end of the first press. */
function once(sent: string, send: () => Promise<End>) {
  const own = requests.get(memberIdentity()) ?? new Map<string, Promise<End>>();
  requests.set(memberIdentity(), own);
  const known = own.get(sent);
  if (known) return known;

  const end = send();
  own.set(sent, end);
  const forget = () => own.delete(sent);
  void end.then(({ told }) => told).then(forget, forget);
  return end;
}

/** Sends a request. How it ended is told wherever the member is by then. */
export function useSolicitarAgenda(busca: Busca) {
  const navigation = useNavigation<AgendaOnlineRoutes>();
  const isInView = useInView();
  const { cartao } = busca;
  const { data, depart, note, arrive } = usePedido(cartao.numero);

  async function request(
    pedido: ReturnType<typeof requestOf>,
    contato: Contato,
    medicos: MedicoAgenda[],
  ): Promise<End> {
    const ask = keepAsker();
    const saved = await savePatient(busca, contato);
    if (!saved.ok) {
      const { code, message } = saved.error;
      if (!saved.dropped) say('warning', code ? message : NOT_SAVED);
      return { outcome: saved };
    }

    const opened = await ask(() => openRequest(pedido, data.opened));
    if (opened.ok) note(pedido.sent, { opened: opened.data });
    const sent = opened.ok
      ? await ask(() => askDoctors(cartao.numero, opened.data, medicos))
      : opened;
    if (sent.ok) {
      const message = [...SENT, sent.data.mensagemProtocolo].filter(Boolean).join('\n\n');
      const told = alerts.show({ title: 'Solicitação de agenda enviada!', message });
      return { outcome: sent, told };
    }
    const alert = { ...alertOf(sent.error, NOT_SENT), buttons: [{ text: 'Voltar' }] };
    return { outcome: sent, told: sent.dropped ? undefined : alerts.show(alert) };
  }

  function goOn(outcome: Outcome) {
    // The list would also show what may have been sent all the same.
    if (outcome.ok || outcome.error.isUnknown) {
      const sentFor = { id: generateUniqueKey(), cartao };
      if (isInView()) navigation.navigate('AgendaOnline', { sentFor });
    }
    // Also from the support page, which a failure has laid over this screen.
    else if (isInView() || isFailureInView())
      navigation.navigate('SolicitarAgendaForm', { cartao });
  }

  async function send(contato: Contato, medicos: MedicoAgenda[]): Promise<Outcome> {
    const pedido = requestOf(busca, contato, medicos);
    depart(pedido.sent);
    const { outcome, told } = await once(pedido.sent, () =>
      sendings.during(request(pedido, contato, medicos)),
    );
    if (outcome.ok) arrive(pedido.sent);
    else note(pedido.sent, { asked: undefined });
    void told?.then(() => goOn(outcome));
    return outcome.ok ? outcome : { ...outcome, shown: true };
  }

  return usePress(send);
}

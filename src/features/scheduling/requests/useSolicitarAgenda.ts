import { useInView, usePress } from '@/core/hooks';
import { isFailureInView, type Outcome } from '@/core/http';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { alerts } from '@/platform/alerts';
import type { MedicoAgenda } from './records';
import type { AgendaOnlineRoutes, Busca } from './routes';
import { askDoctors, aviso, type Contato, savePatient } from './sending';
import { requestChanged } from './useSolicitacoes';

const NOT_SAVED =
  'Não foi possível salvar comunicar com o sistema de Agendamento Online, feche o aplicativo e tente novamente.';
const NOT_SENT = 'Não foi possível solicitar agendamento, tente novamente';
const SENT = [
  'Aguarde a disponibilização de datas dos médicos selecionados.',
  'Você receberá uma notificação quando o médico disponibilizar uma data.',
];

/** Sends a request. How it ended is told wherever the member is by then. */
export function useSolicitarAgenda(busca: Busca) {
  const navigation = useNavigation<AgendaOnlineRoutes>();
  const isInView = useInView();

  /** Also from the support page, which a failure has laid over this screen. */
  const backToForm = () =>
    (isInView() || isFailureInView()) &&
    navigation.navigate('SolicitarAgendaForm', { cartao: busca.cartao });

  const backToList = () => isInView() && navigation.navigate('AgendaOnline');

  async function send(contato: Contato, medicos: MedicoAgenda[]): Promise<Outcome> {
    const saved = await savePatient(busca, contato);
    if (!saved.ok) {
      if (!saved.dropped) say('warning', NOT_SAVED);
      return { ...saved, shown: true };
    }

    const sent = await askDoctors(busca, contato, medicos);
    if (sent.ok) requestChanged.emit();
    if (!sent.ok) {
      if (!sent.dropped)
        void alerts
          .show({ ...aviso(sent.error, NOT_SENT), buttons: [{ text: 'Voltar' }] })
          .then(backToForm);
      return { ...sent, shown: true };
    }

    const message = [...SENT, sent.data.mensagemProtocolo].filter(Boolean).join('\n\n');
    void alerts.show({ title: 'Solicitação de agenda enviada!', message }).then(backToList);
    return sent;
  }

  return usePress(send);
}

import { capitalizeString, formatDate } from '@/core/format';
import { usePress } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { Button } from '@/ui/kit/Button';
import { wantsCancellation } from '../wantsCancellation';
import { type Agendamento, isByVideo } from './agendamento';
import { explainRefusal } from './refusals';
import type { AgendaMedicaRoutes } from './routes';
import { cancelarAgendamento } from './services';

interface BotaoCancelarAgendamentoProps {
  singular: Maybe<string>;
  historico: string;
  cartao: Maybe<string>;
  agendamento: Agendamento;
  label?: string;
}

export function BotaoCancelarAgendamento({
  singular,
  historico,
  cartao,
  agendamento,
  label = 'Cancelar',
}: BotaoCancelarAgendamentoProps) {
  const navigation = useNavigation<AgendaMedicaRoutes>();

  const [cancel, isCancelling] = usePress(cancelarAgendamento, {
    taken: () => say('success', 'Agendamento cancelado'),
    done: () => navigation.navigate('AgendaMedica'),
    failed: (error) => explainRefusal('Não foi possível cancelar o agendamento', error),
  });

  async function ask() {
    const { atendimentoId, tipoIntegracaoAgenda, horarioAtendimento, nomePrestador } = agendamento;
    const doctor = capitalizeString(nomePrestador);
    const time = formatDate(horarioAtendimento, '[Em:] DD/MM/YYYY [às] HH:mm');
    if (!cartao || !singular || !(await wantsCancellation(doctor, time))) return;
    await cancel(cartao, historico, {
      singular,
      atendimentoId,
      tipoIntegracaoAgenda,
      horarioAtendimento,
      teleAtendimento: isByVideo(agendamento),
    });
  }

  return <Button label={label} loading={isCancelling} onPress={ask} type="lightGreen" />;
}

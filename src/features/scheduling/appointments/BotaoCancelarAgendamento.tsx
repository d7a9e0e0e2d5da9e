import { usePress } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { Button } from '@/ui/kit/Button';
import { wantsCancellation } from '../wantsCancellation';
import type { Agendamento } from './agendamento';
import { explicarRecusa, useAvisarLista } from './changes';
import type { AgendaMedicaRoutes } from './routes';
import { cancelarAgendamento } from './services';

interface BotaoCancelarAgendamentoProps {
  singular: Maybe<string>;
  cartao: Maybe<string>;
  agendamento: Agendamento;
  label?: string;
}

export function BotaoCancelarAgendamento({
  singular,
  cartao,
  agendamento,
  label = 'Cancelar',
}: BotaoCancelarAgendamentoProps) {
  const navigation = useNavigation<AgendaMedicaRoutes>();
  const avisarLista = useAvisarLista();

  const [cancelar, isCancelando] = usePress(cancelarAgendamento, {
    taken() {
      say('success', 'Agendamento cancelado');
      avisarLista();
    },
    undo: () => avisarLista(),
    done: () => navigation.navigate('AgendaMedica'),
    failed: (error) => explicarRecusa('Não foi possível cancelar o agendamento', error),
  });

  async function perguntar() {
    if (!cartao || !singular || !(await wantsCancellation())) return;
    const { atendimentoId, tipoIntegracaoAgenda, horarioAtendimento } = agendamento;
    await cancelar(cartao, {
      singular,
      atendimentoId,
      tipoIntegracaoAgenda,
      horarioAtendimento,
      teleAtendimento: agendamento.tipoAtendimento === 'TELEATENDIMENTO',
    });
  }

  return <Button label={label} loading={isCancelando} onPress={perguntar} type="lightGreen" />;
}

import { usePress } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { toast } from '@/core/slices';
import { dispatch } from '@/core/store';
import { alerts } from '@/platform/alerts';
import { Button } from '@/ui/kit/Button';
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
      dispatch(toast({ type: 'success', message: 'Agendamento cancelado' }));
      avisarLista();
    },
    done: () => navigation.navigate('AgendaMedica'),
    failed: (error) => explicarRecusa('Não foi possível cancelar o agendamento', error),
  });

  async function perguntar() {
    if (!cartao || !singular) return;
    const answer = await alerts.show({
      title: 'Confirmar cancelamento',
      message: 'Deseja realmente cancelar o agendamento?',
      buttons: [
        { text: 'Confirmar cancelamento', style: 'destructive' },
        { text: 'Não cancelar', style: 'cancel' },
      ],
    });
    if (answer !== 0) return;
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

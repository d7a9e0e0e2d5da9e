import { useState } from 'react';
import { capitalizeString, joined } from '@/core/format';
import { useInView, usePress } from '@/core/hooks';
import { type Outcome, success } from '@/core/http';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { alerts } from '@/platform/alerts';
import { wantsCancellation } from '../wantsCancellation';
import type { DadosAgenda, RetornoAgenda, SolicitacaoAgenda } from './records';
import type { Box } from './retornos';
import type { AgendaOnlineRoutes } from './routes';
import { acceptProposal, alertOf } from './sending';
import { cancelarAgendamento } from './services';

const NOT_ACCEPTED = 'Não foi possível confirmar o agendamento, tente novamente';
const ACCEPTED = {
  title: 'Confirmação de agenda enviada!',
  message: [
    'Atenção: a agenda disponibilizada pelo médico pode não estar mais disponível.',
    'Você receberá uma notificação confirmando ou não a consulta.',
    'Caso a agenda não esteja mais disponível, escolha outro médico através da aba Consultar do meu Agenda Online.',
  ].join('\n\n'),
};
const TOO_LATE = {
  title: 'Prazo cancelamento negado.',
  message: 'Prazo máximo para cancelmaneto expirado.',
};

const wantsProposal = async ({ txNomeCooperado }: RetornoAgenda, { data, hora }: Box) =>
  (await alerts.show({
    title: 'Confirmar a consulta com:',
    message: joined('\n\n', capitalizeString(txNomeCooperado), data && `Em: ${data} às ${hora}`),
    buttons: [{ text: 'Cancelar', style: 'cancel' }, { text: 'Confirmar' }],
  })) === 1;

/** The member's two answers to a request, one at a time: to accept a proposal, or to cancel it all. */
export function useRespond(numero: string, consulta: SolicitacaoAgenda, dados?: DadosAgenda) {
  const navigation = useNavigation<AgendaOnlineRoutes>();
  const isInView = useInView();
  const [onItsWay, setOnItsWay] = useState<RetornoAgenda | 'cancellation'>();
  const [press] = usePress((answer: () => Promise<Outcome>) => answer());

  const leave = () => success(isInView() && navigation.navigate('AgendaOnline'));

  async function accept(retorno: RetornoAgenda, box: Box) {
    if (!(await wantsProposal(retorno, box))) return success(undefined);
    setOnItsWay(retorno);
    const outcome = await acceptProposal(numero, consulta, dados?.cdEspecialidade, retorno);
    setOnItsWay(undefined);
    if (outcome.ok) return alerts.show(ACCEPTED).then(leave);
    if (!outcome.dropped) await alerts.show(alertOf(outcome.error, NOT_ACCEPTED));
    return { ...outcome, shown: true };
  }

  async function cancel() {
    const specialty = capitalizeString(consulta.txDescEspecialidade || dados?.txDescEspecialidade);
    const patient = capitalizeString(consulta.txNomeBeneficiario || dados?.txNomeBeneficiario);
    if (!(await wantsCancellation(specialty, patient))) return success(undefined);
    setOnItsWay('cancellation');
    const outcome = await cancelarAgendamento(consulta.cdInternoAtendimento);
    setOnItsWay(undefined);
    if (!outcome.ok) return outcome;
    if (Number(outcome.data.status) === 400) return alerts.show(TOO_LATE).then(success);
    say('success', 'Agendamento cancelado');
    return leave();
  }

  return {
    accept: (retorno: RetornoAgenda, box: Box) => press(() => accept(retorno, box)),
    cancel: () => press(cancel),
    onItsWay,
  };
}

import { alerts } from '@/platform/alerts';

export const wantsCancellation = async () =>
  (await alerts.show({
    title: 'Confirmar cancelamento',
    message: 'Deseja realmente cancelar o agendamento?',
    buttons: [
      { text: 'Confirmar cancelamento', style: 'destructive' },
      { text: 'Não cancelar', style: 'cancel' },
    ],
  })) === 0;

import { joined } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { alerts } from '@/platform/alerts';

/** Names what would go: a notification may open another appointment beneath the question. */
export const wantsCancellation = async (...which: Maybe<string>[]) =>
  (await alerts.show({
    title: 'Confirmar cancelamento',
    message: joined('\n\n', 'Deseja realmente cancelar o agendamento?', joined('\n', ...which)),
    buttons: [
      { text: 'Confirmar cancelamento', style: 'destructive' },
      { text: 'Não cancelar', style: 'cancel' },
    ],
  })) === 0;

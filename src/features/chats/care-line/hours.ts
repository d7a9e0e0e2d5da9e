import { formatDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { clock } from '@/platform/clock';
import type { Horarios } from './records';

const DAYS = ['DOMINGO', 'SEGUNDA', 'TERCA', 'QUARTA', 'QUINTA', 'SEXTA', 'SABADO'] as const;

/** Whether the care team answers now. Both ends count, to the second. */
export function isAvailableToChat(horarios: Maybe<Horarios>, now = clock.date()) {
  const today = horarios?.[DAYS[now.getDay()] ?? 'DOMINGO'];
  if (!today?.ativo || !today.horarioInicio || !today.horarioFim) return false;
  const time = formatDate(now, 'HH:mm:ss');
  return today.horarioInicio <= time && time <= today.horarioFim;
}

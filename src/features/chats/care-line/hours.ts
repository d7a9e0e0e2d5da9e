import { formatDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { clock } from '@/platform/clock';
import type { Horarios } from './records';

const DAYS = ['DOMINGO', 'SEGUNDA', 'TERCA', 'QUARTA', 'QUINTA', 'SEXTA', 'SABADO'] as const;

/**
 * Whether the care team answers now. Both ends count, to the second. Hours that end before they
 * begin go on after midnight, and are still those of the day before.
 */
export function isAvailableToChat(horarios: Maybe<Horarios>, now = clock.date()) {
  const time = formatDate(now, 'HH:mm:ss');

  function isOpen(daysAgo: 0 | 1) {
    const day = horarios?.[DAYS[(now.getDay() + 7 - daysAgo) % 7] ?? 'DOMINGO'];
    if (!day?.ativo || !day.horarioInicio || !day.horarioFim) return false;
    const isOvernight = day.horarioFim < day.horarioInicio;
    if (daysAgo) return isOvernight && time <= day.horarioFim;
    return day.horarioInicio <= time && (isOvernight || time <= day.horarioFim);
  }

  return isOpen(0) || isOpen(1);
}

import { type Dia, toDia, validDate } from '@/core/format';
import { momentoDe, numberOf, type RegistroTimeline } from '@/features/timeline';

/** The records with a value, by their day and in the order in which they come. */
export function porDia(registros: RegistroTimeline[]) {
  const days = new Map<Dia, [RegistroTimeline, ...RegistroTimeline[]]>();
  for (const registro of registros) {
    const moment = validDate(momentoDe(registro));
    if (!moment || numberOf(registro.valor) === undefined) continue;
    const dia = toDia(moment);
    const ofDay = days.get(dia);
    if (ofDay) ofDay.push(registro);
    else days.set(dia, [registro]);
  }
  return days;
}

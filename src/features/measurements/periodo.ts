import { type Dia, getPeriodByMonthYear, instantOf, toDia } from '@/core/format';
import type { AtributoMedicao, ConsultaTimeline } from '@/features/timeline';
import { clock } from '@/platform/clock';

/** How much is reviewed at once. */
export type Tab = 'day' | 'week' | 'month';

/** The days asked for, both of which belong to it. */
export interface Periodo {
  dataInicio: Dia;
  dataFim: Dia;
}

/** What is asked of the back end for it. */
export type ConsultaPeriodo = ConsultaTimeline & Periodo & { atributo: AtributoMedicao };

const daysAfter = (day: Date, days: number) =>
  toDia(new Date(day.getFullYear(), day.getMonth(), day.getDate() + days));

const NIGHT = 3 * 3_600_000;

/** The day that a tab opens with. Until three in the morning yesterday isn't over. */
export function inicioDe(tab: Tab) {
  const now = clock.date();
  if (tab === 'day') return toDia(new Date(now.getTime() - NIGHT));
  return daysAfter(now, tab === 'week' ? -now.getDay() : 1 - now.getDate());
}

/** A week begins with the chosen day, a month is the one around it. */
export function periodoDe(tab: Tab, dia: Dia): Periodo {
  const day = instantOf(dia);
  if (tab === 'day') return { dataInicio: dia, dataFim: dia };
  if (tab === 'week') return { dataInicio: dia, dataFim: daysAfter(day, 6) };
  const { start, end } = getPeriodByMonthYear(day, day);
  return { dataInicio: toDia(start), dataFim: toDia(end) };
}

/** Every day of it. */
export function diasDe({ dataInicio, dataFim }: Periodo) {
  const days = [dataInicio];
  for (let dia = dataInicio; dia < dataFim; days.push(dia)) dia = daysAfter(instantOf(dia), 1);
  return days;
}

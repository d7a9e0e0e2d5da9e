import { toDia } from '@/core/format';
import { clock } from '@/platform/clock';

/** The `maxDate` of a day to come: without one, the years to choose from end with this one. */
export const yearsAhead = (years: number) =>
  toDia(new Date(clock.date().getFullYear() + years, 0, 1));

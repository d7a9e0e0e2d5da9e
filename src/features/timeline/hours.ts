import { type Dia, formatDate, instantOf } from '@/core/format';
import { clock } from '@/platform/clock';

/** Whether four digits are a time of day. */
export const hourValidation = (hour: string) => /^([01]\d|2[0-3])[0-5]\d$/.test(hour);

/** A day and the four digits of a time as the moment that they are here. */
export const momentoEm = (dia: Dia, hour: string) =>
  instantOf(`${dia}T${hour.slice(0, 2)}:${hour.slice(2)}:00`);

/** Whether four digits are a time of that day, and none to come. */
export const hourHasCome = (dia: Dia, hour: string) =>
  hourValidation(hour) && !(momentoEm(dia, hour) > clock.date());

/** A moment's time in the four digits of an hour field. */
export const horaDe = (momento: Date) => formatDate(momento, 'HHmm');

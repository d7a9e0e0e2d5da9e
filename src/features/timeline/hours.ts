import { type Dia, formatDate, instantOf } from '@/core/format';

/** Whether four digits are a time of day. */
export const hourValidation = (hour: string) => /^([01]\d|2[0-3])[0-5]\d$/.test(hour);

/** A day and the four digits of a time as the moment that they are here. */
export const momentoEm = (dia: Dia, hour: string) =>
  instantOf(`${dia}T${hour.slice(0, 2)}:${hour.slice(2)}:00`);

/** A moment's time in the four digits of an hour field. */
export const horaDe = (momento: Date) => formatDate(momento, 'HHmm');

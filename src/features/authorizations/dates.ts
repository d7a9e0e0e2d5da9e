import { dateBrToDate, formatDate, instantOf } from '@/core/format';
import type { Maybe } from '@/core/maybe';

const readable = (date: Date) => (Number.isNaN(date.getTime()) ? undefined : date);

/** "DD/MM/YYYY" as that day here. */
export const readDay = (text: Maybe<string>) => readable(dateBrToDate(text));

/** ISO text. Times of authorizations often come without an offset: those are local. */
export function readInstant(text: Maybe<string>) {
  if (!text) return undefined;
  return readable(text.includes(':') ? new Date(text.replace(' ', 'T')) : instantOf(text));
}

/** "YYYYMMDD" as that day here. */
export function readCompactDay(text: Maybe<string>) {
  const date = readDay(text?.replace(/^(\d{4})(\d{2})(\d{2})$/, '$3/$2/$1'));
  // A date rolls over: "00000000", which stands for none, would be a day of 1899.
  return formatDate(date, 'YYYYMMDD') === text ? date : undefined;
}

export const formatCompactDay = (text: Maybe<string>) =>
  formatDate(readCompactDay(text), 'DD/MM/YYYY');

import { dateBrToDate, instantOf } from '@/core/format';
import type { Maybe } from '@/core/maybe';

const readable = (date: Date) => (Number.isNaN(date.getTime()) ? undefined : date);

/** "DD/MM/YYYY" as that day here. */
export const readDay = (text: Maybe<string>) => readable(dateBrToDate(text));

/** ISO text. Times of authorizations often come without an offset: those are local. */
export function readInstant(text: Maybe<string>) {
  if (!text) return undefined;
  return readable(text.includes(':') ? new Date(text.replace(' ', 'T')) : instantOf(text));
}

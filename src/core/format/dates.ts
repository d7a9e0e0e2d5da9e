import type { Maybe } from '@/core/maybe';
import { DAY } from '@/core/util/durations';
import { clock } from '@/platform/clock';

const WEEKDAYS = [
  'domingo',
  ...['segunda-feira', 'terça-feira', 'quarta-feira', 'quinta-feira', 'sexta-feira'],
  'sábado',
];

export const MONTH_NAMES = [
  ...['janeiro', 'fevereiro', 'março', 'abril', 'maio', 'junho'],
  ...['julho', 'agosto', 'setembro', 'outubro', 'novembro', 'dezembro'],
];

const monthOf = (date: Date) => MONTH_NAMES[date.getMonth()] ?? '';
const weekdayOf = (date: Date) => WEEKDAYS[date.getDay()] ?? '';

const two = (value: number) => String(value).padStart(2, '0');

/** How the back end writes a date: as text, or as an instant in milliseconds. */
type Moment = Date | string | number;

const unreadable = () => new Date(Number.NaN);

/** Dates roll over: "00/00/0000", which stands for none, would be a day of 1899. */
const isDay = (year: number, month: number, date: number) =>
  new Date(Date.UTC(year, month - 1, date)).getUTCMonth() === month - 1;

const isValid = (date: Date) => !Number.isNaN(date.getTime());

/** Nothing in place of a date that could not be read. */
export const validDate = (date: Date) => (isValid(date) ? date : undefined);

const TOKENS: Record<string, (date: Date) => string> = {
  YYYY: (date) => String(date.getFullYear()).padStart(4, '0'),
  YY: (date) => two(date.getFullYear() % 100),
  MMMM: monthOf,
  MMM: (date) => monthOf(date).slice(0, 3),
  MM: (date) => two(date.getMonth() + 1),
  DD: (date) => two(date.getDate()),
  D: (date) => String(date.getDate()),
  dddd: weekdayOf,
  ddd: (date) => weekdayOf(date).slice(0, 3),
  HH: (date) => two(date.getHours()),
  mm: (date) => two(date.getMinutes()),
  ss: (date) => two(date.getSeconds()),
};

/** Local time in a pattern; words in brackets are written as they are. */
const written = (date: Date, pattern: string) =>
  pattern.replace(
    /\[([^\]]*)\]|YYYY|YY|MMMM|MMM|MM|DD|D|dddd|ddd|HH|mm|ss/g,
    (token, word?: string) => word ?? TOKENS[token]?.(date) ?? token,
  );

const LONG_DATE = 'ddd . DD MMM YYYY';

/**
 * A date of the back end, invalid when absent or unreadable. The offset of a text counts in whole
 * hours. With `utc` the result is the instant meant; without, the local time whose fields are those
 * of UTC.
 */
export function newDate(value: Maybe<Moment>, utc = false) {
  if (typeof value === 'number') return new Date(value);
  if (typeof value !== 'string') return value instanceof Date ? value : unreadable();
  const [day = '', time = ''] = value.split('T');
  const [, year = 0, month = 0, date = 0] =
    /^(\d{4})-?(\d{2})-?(\d{2})$/.exec(day)?.map(Number) ?? [];
  if (!isDay(year, month, date)) return unreadable();
  const [clockTime = '', offset = ''] = time.split(/[-+ Z]/);
  const [hours = 0, minutes = 0, seconds = 0] = clockTime.split(':').map(Number);
  const ahead = Number(offset.slice(0, 2)) * (time.includes('+') ? 1 : -1);
  const fields = [year, month - 1, date, hours - ahead, minutes, Math.floor(seconds)] as const;
  return utc ? new Date(Date.UTC(...fields)) : new Date(...fields);
}

/** A blank may stand before the time. */
const withT = (text: string) => text.replace(/^(\S{10}) /, '$1T');

/** The instant a value means; a day or a time without a zone is one here. Invalid when absent. */
export function instantOf(value: Maybe<Moment>) {
  if (typeof value !== 'string') return newDate(value);
  const text = withT(value);
  return newDate(text, /T.*[-+ Z]/.test(text));
}

/** The same where a time without a zone is one in UTC. */
export const instantFromUtc = (value: Maybe<Moment>) =>
  newDate(typeof value === 'string' ? withT(value) : value, true);

export function formatDate(value: Maybe<Moment>, pattern = 'YYYY-MM-DD') {
  if (!value) return '';
  const date = instantOf(value);
  return isValid(date) ? written(date, pattern) : '';
}

/** A day as text, "2026-02-28": its one form in fields, parameters, the store and JSON. */
export type Dia = `${number}-${number}-${number}`;

/** The day that a date falls on here. The back end's days are read in UTC. */
export function toDia(value: Date): Dia;
export function toDia(value: Maybe<Moment>): Dia | undefined;
export function toDia(value: Maybe<Moment>) {
  const text =
    value instanceof Date
      ? formatDate(value)
      : validDate(instantFromUtc(value))?.toISOString().slice(0, 10);
  return (text || undefined) as Dia | undefined;
}

/** "20260228", for services that take days so. */
export const compactDay = (day: Maybe<Date | Dia>) => formatDate(day, 'YYYYMMDD');

/** For operations that want a date-time. At this one it is the same day all over the country. */
export const atNoon = (dia: Maybe<Dia>) => (dia ? `${dia}T12:00:00.000Z` : undefined);

/** "05/01/2026" as "seg . 05 jan 2026". */
export const formatLongDate = (text: Maybe<string>) => formatDate(dateBrToDate(text), LONG_DATE);

const startOfDay = (date: Date) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate()).getTime();

/** The heading of a list's day: "Hoje", "Ontem" or the date. */
export function parseDateItemSeparator(value: Maybe<Moment>, today = clock.date()) {
  if (!value) return '';
  const date = instantOf(value);
  if (!isValid(date)) return '';
  const daysAgo = Math.round((startOfDay(today) - startOfDay(date)) / DAY);
  if (daysAgo === 0) return 'Hoje';
  if (daysAgo === 1) return 'Ontem';
  const text = written(date, LONG_DATE);
  return text.charAt(0).toUpperCase() + text.slice(1);
}

/** Marks the items that begin a new day with `showDate`. */
export function groupByDate<Item extends object>(list: Maybe<Item[]>, field: keyof Item) {
  let lastDay: number | undefined;
  return (list ?? []).map((item): Item & { showDate?: boolean } => {
    const date = validDate(instantOf(item[field] as Maybe<Moment>));
    if (!date) return { ...item, showDate: undefined };
    const day = startOfDay(date);
    const showDate = day !== lastDay || undefined;
    lastDay = day;
    return { ...item, showDate };
  });
}

/** Called by nobody: it stands here because the app's design has it. */
export const gmtDateStringToDate = (text?: Maybe<string>) => (text ? new Date(text) : clock.date());

/** "DD/MM/YYYY" to "YYYYMMDD", or back. */
export function dateBrToUs(text: Maybe<string>, reverse = false) {
  if (!text) return '';
  return reverse
    ? `${text.slice(6, 8)}/${text.slice(4, 6)}/${text.slice(0, 4)}`
    : text.slice(6, 10) + text.slice(3, 5) + text.slice(0, 2);
}

export function dateBrToDate(text: Maybe<string>) {
  const [, day = 0, month = 0, year = 0] =
    /^(\d{2})\/(\d{2})\/(\d{4})$/.exec(text ?? '')?.map(Number) ?? [];
  return isDay(year, month, day) ? new Date(year, month - 1, day) : unreadable();
}

/**
 * "YYYYMMDD" as that day here. Some resources write "YYYY-MM-DD", or add a time; others write a number,
 * whose zeros stand for no day. An instant has more digits.
 */
export function dateUsToDate(day: Maybe<Moment>) {
  const isCompact = typeof day === 'number' && Math.abs(day) < 1e8;
  return instantOf(toDia(isCompact ? String(day).padStart(8, '0') : day));
}

/** From the first to the last moment of one date's month in the other's year. */
export function getPeriodByMonthYear(month: Date, year: Date) {
  const first = [year.getFullYear(), month.getMonth()] as const;
  return {
    start: new Date(...first, 1),
    end: new Date(first[0], first[1] + 1, 0, 23, 59, 59, 999),
  };
}

/** What is left of a day or less, as "HH:mm:ss". */
export function countdown(ms: number) {
  const seconds = Math.floor(ms / 1000);
  return [Math.floor(seconds / 3600) % 24, Math.floor(seconds / 60) % 60, seconds % 60]
    .map(two)
    .join(':');
}

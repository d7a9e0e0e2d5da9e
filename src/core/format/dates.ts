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
 * A date-time text of the back end. Its offset counts in whole hours. With `utc` the result is the
 * instant meant; without, the local time whose fields are those of UTC.
 */
export function newDate<T>(value: T, utc = false): T extends string ? Date : T {
  if (typeof value !== 'string') return value as never;
  const [day = '', time = ''] = value.split('T');
  const [, year, month, date] = /^(\d{4})-(\d{2})-(\d{2})$/.exec(day)?.map(Number) ?? [];
  const [clockTime = '', offset = ''] = time.split(/[-+ Z]/);
  const [hours = 0, minutes = 0, seconds = 0] = clockTime.split(':').map(Number);
  const ahead = Number(offset.slice(0, 2)) * (time.includes('+') ? 1 : -1);
  const fields = [
    year ?? Number.NaN,
    (month ?? Number.NaN) - 1,
    date ?? Number.NaN,
    hours - ahead,
    minutes,
    Math.floor(seconds),
  ] as const;
  return (utc ? new Date(Date.UTC(...fields)) : new Date(...fields)) as never;
}

/** The instant a value means; a day or a time without a zone is one here. Invalid when absent. */
export function instantOf(value: Maybe<Date | string>) {
  if (typeof value !== 'string') return value ?? new Date(Number.NaN);
  const text = value.replace(/^(\S{10}) /, '$1T');
  return newDate(text, /T.*[-+ Z]/.test(text));
}

export function formatDate(value: Maybe<Date | string>, pattern = 'YYYY-MM-DD') {
  if (!value) return '';
  const date = instantOf(value);
  return isValid(date) ? written(date, pattern) : '';
}

/** A day as text, "2026-02-28": its one form in fields, parameters, the store and JSON. */
export type Dia = `${number}-${number}-${number}`;

/** The day that a date falls on here. The back end's texts of days are read in UTC. */
export function toDia(value: Date): Dia;
export function toDia(value: Maybe<Date | string>): Dia | undefined;
export function toDia(value: Maybe<Date | string>) {
  const text =
    typeof value === 'string'
      ? validDate(newDate(value, true))?.toISOString().slice(0, 10)
      : formatDate(value);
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
export function parseDateItemSeparator(value: Maybe<Date | string>, today = clock.date()) {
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
    const value = item[field] as Maybe<Date | string>;
    if (!value) return { ...item, showDate: undefined };
    const day = startOfDay(instantOf(value));
    const showDate = day !== lastDay || undefined;
    lastDay = day;
    return { ...item, showDate };
  });
}

export const gmtDateStringToDate = (text?: Maybe<string>) => (text ? new Date(text) : clock.date());

/** "DD/MM/YYYY" to "YYYYMMDD", or back. */
export function dateBrToUs(text: Maybe<string>, reverse = false) {
  if (!text) return '';
  return reverse
    ? `${text.slice(6, 8)}/${text.slice(4, 6)}/${text.slice(0, 4)}`
    : text.slice(6, 10) + text.slice(3, 5) + text.slice(0, 2);
}

export function dateBrToDate(text: Maybe<string>) {
  const [, day, month, year] = /^(\d{2})\/(\d{2})\/(\d{4})$/.exec(text ?? '')?.map(Number) ?? [];
  const date = new Date(year ?? Number.NaN, (month ?? Number.NaN) - 1, day);
  // Dates roll over: "00/00/0000", which stands for none, would be a day of 1899.
  return date.getMonth() + 1 === month ? date : new Date(Number.NaN);
}

/** "YYYYMMDD" as that day here. */
export const dateUsToDate = (text: Maybe<string>) => dateBrToDate(dateBrToUs(text, true));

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

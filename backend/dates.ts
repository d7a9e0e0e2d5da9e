const two = (value: number) => String(value).padStart(2, '0');

/** The same time of day, so many days away. */
export function daysFrom(now: Date, days: number): Date {
  const date = new Date(now);
  date.setDate(date.getDate() + days);
  return date;
}

export const minutesFrom = (now: Date, minutes: number) =>
  new Date(now.getTime() + minutes * 60_000);

/** "2030-12-31" of the local day. */
export const isoDay = (date: Date) =>
  `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;

/** "20301231" of the local day. */
export const compactDay = (date: Date) => isoDay(date).replaceAll('-', '');

/** "31/12/2030", from a date or from "2030-12-31". */
export const brDay = (date: Date | string) =>
  (typeof date === 'string' ? date.slice(0, 10) : isoDay(date)).split('-').reverse().join('/');

/** "2030-12-31", from "31/12/2030". */
export const isoOf = (day: string) => day.split('/').reverse().join('-');

/** The day of "31/12/2030". */
export function dateOf(text: string) {
  const [day = 1, month = 1, year] = text.split('/').map(Number);
  return new Date(year ?? 0, month - 1, day);
}

/** The moment at which UTC has the time that clocks in Brasília show. */
export const inBrasilia = (date: Date) => minutesFrom(date, -180);

/** With seconds and offset, without fractions. */
export const instant = (date: Date) => date.toISOString().replace(/\.\d+/, '');

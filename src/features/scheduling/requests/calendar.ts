import { MINUTE } from '@/core/util/durations';
import { alerts } from '@/platform/alerts';
import { calendar } from '@/platform/calendar';
import type { CalendarEvent } from '@/platform/calendarFile';
import type { PushData } from '@/platform/push';

const DURATION = 60 * MINUTE;

const SAVED = {
  title: 'Agenda',
  message:
    'Foi adicionado na agenda do seu celular o horário dessa consulta. Você será avisado com 1 hora de antecedência.',
};

/** An account's main calendar bears the account's name. */
async function firstCalendarSourceCalendars() {
  const calendars = await calendar.calendars();
  return calendars.find(({ source, title }) => source === title) ?? calendars[0];
}

/** Resolves to the event's id; to nothing when it was not saved, whatever the reason. */
async function saveEventCalendar(event: CalendarEvent) {
  if (!(await calendar.access())) return undefined;
  return calendar.save({ ...event, calendarId: (await firstCalendarSourceCalendars())?.id });
}

const DAYS = [
  /^(?<year>\d{4})[-/]?(?<month>\d{2})[-/]?(?<day>\d{2})$/,
  /^(?<day>\d{1,2})[-/](?<month>\d{1,2})[-/](?<year>\d{4})$/,
];
const TIME = /^([01]?\d|2[0-3])[:h]?([0-5]\d)(:[0-5]\d)?$/;

/** Read by hand: engines take "05/03" for the third of May, and the 31st of February for March. */
function localTime(data: string, hora: string) {
  const found = DAYS.map((form) => form.exec(data.trim())?.groups).find(Boolean);
  const [, hours, minutes] = TIME.exec(hora.trim())?.map(Number) ?? [];
  if (!found || hours === undefined) return undefined;
  const month = Number(found.month) - 1;
  const start = new Date(Number(found.year), month, Number(found.day), hours, minutes);
  return start.getMonth() === month ? start : undefined;
}

/** The appointment that a notification tells of, if it says when, and how long before to warn. */
export function eventOf({ data, hora, lembrete, mensagem, local }: PushData) {
  const start = data && hora ? localTime(data, hora) : undefined;
  const warning = Number.parseFloat(lembrete ?? '') * MINUTE;
  if (!start || !Number.isFinite(warning)) return undefined;
  return {
    title: mensagem ?? '',
    place: local ?? '',
    start,
    end: new Date(start.getTime() + DURATION),
    alarm: new Date(start.getTime() - warning),
  };
}

export async function addToCalendar(notification: PushData) {
  const event = eventOf(notification);
  if (event && (await saveEventCalendar(event))) await alerts.show(SAVED);
}

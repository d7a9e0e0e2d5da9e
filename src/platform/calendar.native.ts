import type { Calendar } from '@/platform/calendar';
import { device } from '@/platform/device';
import { fromMember, fromPhone } from '@/platform/phoneError';

const library = () => import('expo-calendar');

/** Holidays, birthdays and subscriptions are calendars too, but only to be read. */
async function writable() {
  const { getCalendars, EntityTypes } = await library();
  const all = await getCalendars(EntityTypes.EVENT);
  return all.filter(({ allowsModifications }) => allowsModifications);
}

async function calendarFor(id: string | undefined) {
  if (id) return (await library()).ExpoCalendar.get(id);
  // Android names no calendar as the usual one.
  return device.os === 'ios' ? (await library()).getDefaultCalendarSync() : (await writable())[0];
}

const MINUTE = 60_000;

export const calendar: Calendar = {
  access: () =>
    fromMember(async () => {
      const { granted } = await (await library()).requestCalendarPermissions();
      return granted;
    }).catch(() => false),

  calendars: () =>
    fromPhone(async () =>
      (await writable()).map(({ id, title, source }) => ({ id, title, source: source.name })),
    ).catch(() => []),

  save: ({ title, start, end, place, alarm, calendarId }) =>
    fromPhone(async () => {
      const event = await (await calendarFor(calendarId))?.createEvent({
        title,
        startDate: start,
        endDate: end,
        location: place,
        // Android knows alarms only by their minutes from the start.
        alarms: alarm ? [{ relativeOffset: Math.round((+alarm - +start) / MINUTE) }] : [],
      });
      return event?.id;
    }).catch(() => undefined),
};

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
  const { ExpoCalendar, getDefaultCalendarSync } = await library();
  if (id) return ExpoCalendar.get(id);
  // Android names no calendar as the usual one.
  return device.os === 'ios' ? getDefaultCalendarSync() : (await writable())[0];
}

const MINUTE = 60_000;

export const calendar: Calendar = {
  access: () =>
    fromMember(async () => {
      const onlyToAdd = true;
      const { granted } = await (await library()).requestCalendarPermissions(onlyToAdd);
      return granted;
    }).catch(() => false),

  calendars: () =>
    fromPhone(async () => {
      // To an app that may only add, an iPhone shows a stand-in for the calendar of its own choice.
      const shown = device.os === 'ios' ? [] : await writable();
      return shown.map(({ id, title, source }) => ({ id, title, source: source.name }));
    }).catch(() => []),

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

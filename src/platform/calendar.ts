import { addressFor, saveDownload } from '@/platform/browserFiles';
import { type CalendarEvent, calendarFile } from '@/platform/calendarFile';
import { clock } from '@/platform/clock';
import { memberAnswers, phoneAnswers } from '@/platform/phone';

export interface PhoneCalendar {
  id: string;
  title: string;
  /** Name of the account that it belongs to. */
  source: string;
}

/** Nothing here rejects: a failure is a no, an empty list or no event. */
export interface Calendar {
  /** Asks the member, unless they have decided. */
  access(): Promise<boolean>;
  /** Those that take events. */
  calendars(): Promise<PhoneCalendar[]>;
  /** Resolves to the new event's id. */
  save(event: CalendarEvent): Promise<string | undefined>;
}

const FILE = 'evento.ics';

const asked = {
  ...memberAnswers('calendar', { access: async () => true }),
  ...phoneAnswers('calendar', {
    calendars: async () => [{ id: 'downloads', title: 'Downloads', source: 'Downloads' }],
    async save(event: CalendarEvent) {
      const id = `${Number(event.start)}-${clock.now()}@corvia`;
      const file = new Blob([calendarFile(id, event)], { type: 'text/calendar' });
      saveDownload(addressFor(file, FILE), FILE);
      return id;
    },
  }),
};

/** A browser has no calendar: it downloads the event as a file that any calendar takes. */
export const calendar: Calendar = {
  access: () => asked.access().catch(() => false),
  calendars: () => asked.calendars().catch(() => []),
  save: (event) => asked.save(event).catch(() => undefined),
};

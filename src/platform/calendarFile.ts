import { clock } from '@/platform/clock';

export interface CalendarEvent {
  title: string;
  start: Date;
  end: Date;
  place: string;
  alarm?: Date;
  /** The phone's own choice when absent. */
  calendarId?: string;
}

const stamp = (date: Date) => date.toISOString().replace(/[-:]|\.\d+/g, '');

const escaped = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r\n?|\n/g, '\\n');

const LINE_BYTES = 75;

/** A long line goes on in the next, after a blank, and is never cut inside a letter. */
function folded(line: string) {
  const encoder = new TextEncoder();
  const lines = [''];
  for (const letter of line) {
    const longer = lines.at(-1) + letter;
    if (encoder.encode(longer).length > LINE_BYTES) lines.push(` ${letter}`);
    else lines[lines.length - 1] = longer;
  }
  return lines;
}

/** One event in the iCalendar format. */
export function calendarFile(id: string, { title, start, end, place, alarm }: CalendarEvent) {
  const reminder = alarm && [
    'BEGIN:VALARM',
    'ACTION:DISPLAY',
    `DESCRIPTION:${escaped(title)}`,
    `TRIGGER;VALUE=DATE-TIME:${stamp(alarm)}`,
    'END:VALARM',
  ];
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Corvia//App//PT',
    'BEGIN:VEVENT',
    `UID:${id}`,
    `DTSTAMP:${stamp(clock.date())}`,
    `DTSTART:${stamp(start)}`,
    `DTEND:${stamp(end)}`,
    `SUMMARY:${escaped(title)}`,
    `LOCATION:${escaped(place)}`,
    ...(reminder ?? []),
    'END:VEVENT',
    'END:VCALENDAR',
  ];
  return `${lines.flatMap(folded).join('\r\n')}\r\n`;
}

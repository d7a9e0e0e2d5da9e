import { calendarFile } from '@/platform/calendarFile';

it('keeps any text inside its own field, in lines that calendars take', () => {
  const title = `Consulta; sala 2, ${'ç'.repeat(60)}\r\nEND:VEVENT`;
  const start = new Date('2027-03-05T14:30:00-03:00');
  const file = calendarFile('1', { title, place: '', start, end: start });

  const longest = Math.max(...file.split('\r\n').map((line) => Buffer.byteLength(line)));
  expect(longest).toBeLessThanOrEqual(75);
  expect(file.replaceAll('\r\n ', '').split('\r\n')).toEqual(
    expect.arrayContaining([
      'DTSTART:20270305T173000Z',
      `SUMMARY:Consulta\\; sala 2\\, ${'ç'.repeat(60)}\\nEND:VEVENT`,
    ]),
  );
});

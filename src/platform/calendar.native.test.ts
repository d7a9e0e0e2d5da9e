import * as library from 'expo-calendar';
import { phone } from '@/platform/phone';
import { calendar } from './calendar.native';

jest.mock('expo-calendar', () => ({
  requestCalendarPermissions: jest.fn(),
  getDefaultCalendarSync: jest.fn(),
}));

afterEach(() => phone.reset());

const event = {
  title: 'Consulta',
  place: 'Rua Sete',
  start: new Date('2027-03-05T14:30:00-03:00'),
  end: new Date('2027-03-05T15:30:00-03:00'),
  alarm: new Date('2027-03-05T14:00:00-03:00'),
};

test('an iPhone that only lets events be added chooses their calendar itself', async () => {
  phone.os = 'ios';
  // It refuses to ask for more than the app has given a reason for.
  jest
    .mocked(library.requestCalendarPermissions)
    .mockImplementation(async (onlyToAdd) => ({ granted: onlyToAdd === true }) as never);
  const createEvent = jest.fn(async (_: unknown) => ({ id: '7' }));
  jest.mocked(library.getDefaultCalendarSync).mockReturnValue({ createEvent } as never);

  expect(await calendar.access()).toBe(true);
  expect(await calendar.calendars()).toEqual([]);
  expect(await calendar.save(event)).toBe('7');
  expect(createEvent).toHaveBeenCalledWith({
    title: 'Consulta',
    location: 'Rua Sete',
    startDate: event.start,
    endDate: event.end,
    alarms: [{ relativeOffset: -30 }],
  });
});

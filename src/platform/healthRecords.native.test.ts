import * as kit from '@kingstinct/react-native-healthkit';
import * as connect from 'react-native-health-connect';
import { phone } from '@/platform/phone';
import { healthConnect } from './healthConnect.native';
import { healthKit } from './healthKit.native';

jest.mock('react-native-health-connect', () => ({ readRecords: jest.fn() }));
jest.mock('@kingstinct/react-native-healthkit', () => ({
  queryCorrelationSamples: jest.fn(),
  queryStatisticsCollectionForQuantity: jest.fn(async () => []),
}));

afterEach(() => phone.reset());

const from = new Date('2026-05-05T17:30:00-03:00');
const to = new Date('2026-05-06T15:00:00-03:00');

test('Health Connect is read to its last page', async () => {
  const pages: Record<string, object> = {
    first: { records: [{ id: 1 }, { id: 2 }], pageToken: 'second' },
    second: { records: [{ id: 3 }], pageToken: '' },
  };
  jest
    .mocked(connect.readRecords)
    .mockImplementation(async (_, { pageToken = 'first' }) => pages[pageToken] as never);

  expect(await healthConnect.read('Steps', from, to)).toEqual([{ id: 1 }, { id: 2 }, { id: 3 }]);
  await expect(healthKit.read('steps', from, to)).rejects.toMatchObject({ code: 'unavailable' });
});

test('Health Connect is read around a record that its library refuses', async () => {
  const minutes = Array.from({ length: 1200 }, (_, minute) => from.getTime() + minute * 60_000);
  const bad = minutes[700];
  jest.mocked(connect.readRecords).mockImplementation(async (_, { timeRangeFilter }) => {
    const { startTime, endTime } = timeRangeFilter as { startTime: string; endTime: string };
    const isAsked = (time: number) => time >= Date.parse(startTime) && time < Date.parse(endTime);
    const records = minutes.filter(isAsked);
    if (records.some((time) => time === bad))
      throw Object.assign(new Error(), { code: 'ARGUMENT_VALIDATION_ERROR' });
    return { records } as never;
  });
  const others = minutes.filter((time) => time !== bad);
  expect(await healthConnect.read('Steps', from, to)).toEqual(others);
});

describe('on an iPhone', () => {
  beforeEach(() => {
    phone.os = 'ios';
  });

  it('is a blood pressure in mmHg, whatever unit the member reads it in', async () => {
    const part = (name: string, quantity: number, unit: string) => ({
      quantityType: `HKQuantityTypeIdentifierBloodPressure${name}`,
      quantity,
      unit,
    });
    const pair = { uuid: 'a', startDate: from, endDate: from, metadata: {} };
    jest.mocked(kit.queryCorrelationSamples).mockResolvedValue([
      { ...pair, objects: [part('Diastolic', 10.67, 'kPa'), part('Systolic', 16, 'kPa')] },
      { ...pair, objects: [part('Systolic', 118, 'mmHg'), part('Diastolic', 76, 'mmHg')] },
    ] as never);

    const read = await healthKit.read('bloodPressure', from, to);
    expect(read.map(({ value }) => value)).toEqual([
      [120, 80],
      [118, 76],
    ]);
  });

  it('counts steps from the beginning of a day, lest part of it pass for the whole', async () => {
    await healthKit.read('steps', from, to);
    const [, , anchor, , options] = jest.mocked(kit.queryStatisticsCollectionForQuantity).mock
      .calls[0] as unknown[];
    const midnight = new Date('2026-05-05T00:00:00-03:00');
    expect(anchor).toEqual(midnight);
    expect(options).toMatchObject({ filter: { date: { startDate: midnight } } });
  });

  it('has no Health Connect', async () => {
    expect(await healthConnect.status()).toBe('missing');
    await expect(healthConnect.read('Steps', from, to)).rejects.toMatchObject({
      code: 'unavailable',
    });
  });
});

import type {
  QuantityTypeIdentifierWriteable as Quantity,
  QuantitySample,
} from '@kingstinct/react-native-healthkit';
import { device } from '@/platform/device';
import type { HealthKind, HealthKit, HealthSample, WritableKind } from '@/platform/healthKit';
import { fromMember, fromPhone, PhoneError } from '@/platform/phoneError';

async function library() {
  if (device.os !== 'ios') throw new PhoneError('unavailable');
  return import('@kingstinct/react-native-healthkit');
}

const SYSTOLIC = 'HKQuantityTypeIdentifierBloodPressureSystolic';
const DIASTOLIC = 'HKQuantityTypeIdentifierBloodPressureDiastolic';
const PRESSURE = 'HKCorrelationTypeIdentifierBloodPressure';
const SLEEP = 'HKCategoryTypeIdentifierSleepAnalysis';
const STEPS = 'HKQuantityTypeIdentifierStepCount';

/** Without a unit of ours the numbers would come in the one that the member has chosen. */
const QUANTITIES: Partial<Record<HealthKind, { type: Quantity; unit: string }>> = {
  weight: { type: 'HKQuantityTypeIdentifierBodyMass', unit: 'kg' },
  height: { type: 'HKQuantityTypeIdentifierHeight', unit: 'm' },
  heartRate: { type: 'HKQuantityTypeIdentifierHeartRate', unit: 'count/min' },
  bloodGlucose: { type: 'HKQuantityTypeIdentifierBloodGlucose', unit: 'mg/dL' },
};

function typesOf(kind: HealthKind) {
  if (kind === 'bloodPressure') return [SYSTOLIC, DIASTOLIC] as const;
  if (kind === 'sleep') return [SLEEP] as const;
  return [QUANTITIES[kind]?.type ?? STEPS] as const;
}

const quantityOf = (kind: HealthKind) => {
  const quantity = QUANTITIES[kind];
  if (!quantity) throw new PhoneError('unavailable');
  return quantity;
};

interface Read {
  uuid: string;
  startDate: Date;
  endDate: Date;
  metadata: object;
}

const sampleOf = (
  { uuid, startDate, endDate, metadata }: Read,
  value: HealthSample['value'],
): HealthSample => ({
  id: uuid,
  value,
  startDate: startDate.toISOString(),
  endDate: endDate.toISOString(),
  metadata: { ...metadata },
});

const MMHG_PER_KPA = 7.50062;

/** This one always comes in the member's own unit. */
const inMmHg = ({ quantity, unit }: QuantitySample) =>
  Math.round(unit === 'kPa' ? quantity * MMHG_PER_KPA : quantity);

async function readPressures(options: Options) {
  const { queryCorrelationSamples } = await library();
  const pairs = await queryCorrelationSamples(PRESSURE, options);
  return pairs.flatMap((pair) => {
    const [systolic, diastolic] = [SYSTOLIC, DIASTOLIC].map((type) =>
      pair.objects.find(
        (each): each is QuantitySample => 'quantityType' in each && each.quantityType === type,
      ),
    );
    if (!systolic || !diastolic) return [];
    return [sampleOf(pair, [inMmHg(systolic), inMmHg(diastolic)])];
  });
}

async function readSteps(from: Date, to: Date) {
  const { queryStatisticsCollectionForQuantity } = await library();
  // Part of a day would be taken for the whole.
  const midnight = new Date(from.getFullYear(), from.getMonth(), from.getDate());
  const days = await queryStatisticsCollectionForQuantity(
    STEPS,
    ['cumulativeSum'],
    midnight,
    { day: 1 },
    { filter: { date: { startDate: midnight, endDate: to } }, unit: 'count' },
  );
  return days.flatMap(({ sumQuantity, startDate, endDate }) => {
    if (!sumQuantity || !startDate || !endDate) return [];
    const day = { uuid: startDate.toISOString(), startDate, endDate, metadata: {} };
    return [sampleOf(day, Math.round(sumQuantity.quantity))];
  });
}

const optionsFor = (startDate: Date, endDate: Date) => ({
  filter: { date: { startDate, endDate } },
  ascending: true,
  /** All. */
  limit: 0,
});
type Options = ReturnType<typeof optionsFor>;

async function read(kind: HealthKind, from: Date, to: Date): Promise<HealthSample[]> {
  const options = optionsFor(from, to);
  if (kind === 'steps') return readSteps(from, to);
  if (kind === 'bloodPressure') return readPressures(options);
  const { queryCategorySamples, queryQuantitySamples } = await library();
  if (kind === 'sleep') {
    const stages = await queryCategorySamples(SLEEP, options);
    return stages.map((stage) => sampleOf(stage, stage.value));
  }
  const { type, unit } = quantityOf(kind);
  const samples = await queryQuantitySamples(type, { ...options, unit: unit as never });
  return samples.map((sample) => sampleOf(sample, sample.quantity));
}

async function save(
  kind: WritableKind,
  value: number | number[],
  at: Date,
  metadata: HealthSample['metadata'] = {},
) {
  const { saveCorrelationSample, saveQuantitySample } = await library();
  if (kind !== 'bloodPressure') {
    const { type, unit } = quantityOf(kind);
    await saveQuantitySample(type, unit as never, Number(value), at, at, metadata as never);
    return;
  }
  const parts = [value].flat().map((quantity, index) => ({
    quantityType: index === 0 ? SYSTOLIC : DIASTOLIC,
    quantity,
    unit: 'mmHg',
    startDate: at,
    endDate: at,
  }));
  await saveCorrelationSample(PRESSURE, parts as never, at, at, metadata as never);
}

/** Months of readings may have gathered. */
const LONGEST_READ = 120_000;

export const healthKit: HealthKit = {
  available: () =>
    fromPhone(async () => device.os === 'ios' && (await library()).isHealthDataAvailableAsync()),
  request: ({ read: toRead = [], write: toShare = [] }) =>
    fromMember(async () => {
      const { requestAuthorization } = await library();
      await requestAuthorization({
        toRead: toRead.flatMap(typesOf),
        toShare: toShare.flatMap(typesOf) as Quantity[],
      });
    }),
  read: (kind, from, to) => fromPhone(() => read(kind, from, to), LONGEST_READ),
  save: (kind, value, at, metadata) => fromPhone(() => save(kind, value, at, metadata)),
};

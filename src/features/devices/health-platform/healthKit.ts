import { clock } from '@/platform/clock';
import { device } from '@/platform/device';
import { type HealthKinds, type HealthSample, healthKit } from '@/platform/healthKit';
import { createTurns } from '@/platform/inTurn';
import { createNotes, personInUse } from '../device-layer';
import { ownsPhone } from './appSaude';

/** Whether what is measured for the member in use may get there, and they may be asked about it. */
export const ownsHealthKit = () => device.os === 'ios' && ownsPhone();

/** What comes while the member still reads the phone's question waits for their answer. */
const inTurn = createTurns();
const request = async (kinds: HealthKinds) =>
  ownsHealthKit() ? inTurn(() => healthKit.request(kinds)) : undefined;

/** Asks to read all that is synchronised. The phone asks once; afterwards it ends at once. */
export const initHK = () =>
  request({
    read: ['heartRate', 'height', 'weight', 'steps', 'bloodGlucose', 'sleep', 'bloodPressure'],
  });

export const initHKPressurePermissions = () =>
  request({ read: ['bloodPressure'], write: ['bloodPressure'] });

export const initHKGlucosePermissions = () =>
  request({ read: ['bloodGlucose'], write: ['bloodGlucose'] });

/** A watch's heart rates reach the back end by themselves. */
const FROM_WATCH = { CorviaSource: 'watch' };

export const isFromWatch = ({ metadata }: HealthSample) =>
  metadata.CorviaSource === FROM_WATCH.CorviaSource;

/** When it came. A monitor keeps its pressures until somebody looks at them. */
export const addedAt = ({ metadata, startDate }: HealthSample) =>
  new Date(String(metadata.CorviaAdded ?? startDate));

/** Says whose a reading is, to this phone alone: other apps see it, too. */
const marks = createNotes<{ [person: string]: string | undefined }>('healthKitMarks', {});

const person = () => personInUse('healthKit');

async function markOfPerson() {
  const key = person();
  const all = await marks.change((former) =>
    former[key] ? former : { ...former, [key]: String(clock.now()) },
  );
  return all[key];
}

/** What the app has put there for the member in use, and what came from elsewhere since `worn`. */
export async function readHK(worn: number, ...question: Parameters<typeof healthKit.read>) {
  const samples = await healthKit.read(...question);
  const own = (await marks.get())[person()];
  return samples.filter(({ startDate, metadata: { CorviaPerson } }) =>
    CorviaPerson === undefined ? Date.parse(startDate) >= worn : CorviaPerson === own,
  );
}

/**
 * These put a reading into the phone's health record, and reject when it isn't there afterwards.
 * Where that is none, or not the member's, there is nothing to do.
 */
async function save(...[kind, value, at, metadata]: Parameters<typeof healthKit.save>) {
  if (!ownsHealthKit()) return;
  const CorviaPerson = await markOfPerson();
  await request({ write: [kind] });
  await healthKit.save(kind, value, at, { ...metadata, CorviaPerson });
}

export const saveHeartRateHK = (beatsPerMinute: number, at: Date) =>
  save('heartRate', beatsPerMinute, at, FROM_WATCH);

export const saveBodyWeightHK = (kg: number, at: Date) => save('weight', kg, at);

export const savePressureHK = (systolic: number, diastolic: number, at: Date) =>
  save('bloodPressure', [systolic, diastolic], at, { CorviaAdded: clock.date().toISOString() });

/** In mg/dL. */
export const saveGlucoseHK = (glucose: number, at: Date) => save('bloodGlucose', glucose, at);

import { DAY, MINUTE } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import type { HealthSample } from '@/platform/healthKit';
import { type BloodPressureReading, createNotes, deviceSdk, personInUse } from '../device-layer';
import { isAppSaudeSynced, ownsPhone } from './appSaude';

const NOTES = 'pressures';

/** More than a monitor keeps. */
const MOST = 1000;

/** Where a pressure has arrived. */
interface Arrived {
  /** The member has saved it. */
  isSaved?: boolean;
  /** It is in the iPhone's health record. */
  isCopied?: boolean;
  /** From there it has got into the member's. */
  isBrought?: boolean;
}

/** A pressure of which the phone knows whom it was measured on. Notes outlast the sign-out. */
interface Note extends Arrived {
  /** By the monitor's clock: so it is known again. */
  timestamp: number;
  /** When it was measured: no later than it was first told, though that clock is ahead. */
  at: number;
  pessoa: string;
}

const member = () => personInUse(NOTES);

/** By time, the oldest first. */
const pressures = createNotes<Note[]>(NOTES, []);

/** A time that is still to come counts as now. */
const timeOf = (timestamp: number) => Math.min(timestamp, clock.now());

/** Notes that one is of the member in use, unless it is known whose it is, and where it arrived. */
export function notePressure(timestamp: number, arrived: Arrived = {}) {
  const pessoa = member();
  const at = timeOf(timestamp);
  return pressures.change((notes) => {
    const former = notes.find((note) => note.timestamp === timestamp);
    return [
      ...notes.filter((note) => note !== former),
      { timestamp, at, pessoa, ...former, ...arrived },
    ]
      .sort((a, b) => a.timestamp - b.timestamp)
      .slice(-MOST);
  });
}

type Sample = Pick<HealthSample, 'startDate'>;

/** The iPhone may round the time. */
const isOf = ({ at }: Note, { startDate }: Sample) => Math.abs(at - Date.parse(startDate)) < 1000;

/** Those that no member of this phone has saved in their record. */
export async function withoutSaved(samples: Sample[]) {
  const saved = (await pressures.get()).filter(({ isSaved }) => isSaved);
  return samples.filter((sample) => !saved.some((note) => isOf(note, sample)));
}

/** Notes those that have got from the iPhone's health record into the member's. */
export const noteBrought = (samples: object[]) =>
  pressures.change((notes) =>
    notes.map((note) =>
      (samples as Sample[]).some((sample) => isOf(note, sample))
        ? { ...note, isBrought: true }
        : note,
    ),
  );

/** What the phone knows of a pressure that a monitor tells. */
export interface Known {
  /** When it was measured. */
  at: number;
  /** It is the member's, as far as anybody can tell. */
  isOwn: boolean;
  /** The form needn't offer it: it is another person's, or gets into the record anyway. */
  isSettled: boolean;
  isCopied: boolean;
}

/** One without its time can't be known again. */
const unknown = ({ timestamp }: BloodPressureReading): Known => ({
  at: timeOf(timestamp || Number.POSITIVE_INFINITY),
  isOwn: false,
  isSettled: false,
  isCopied: false,
});

export async function recallPressure(timestamp: number): Promise<Known> {
  const pessoa = member();
  const notes = await pressures.get();
  const last = notes.findLast((note) => note.timestamp <= timestamp);
  if (last?.timestamp === timestamp) {
    const { at, isSaved = false, isCopied = false, isBrought = false } = last;
    const isOwn = last.pessoa === pessoa;
    // From the iPhone's health record it gets into the member's by itself.
    const isThere = isSaved || isBrought || (isCopied && (await isAppSaudeSynced()));
    const isSettled = !isOwn || isThere;
    return { at, isOwn, isSettled, isCopied };
  }
  // It was measured without the app: on the same person as the one before, and at first on the
  // phone's owner. Whoever has just measured knows better.
  const nearest = last ?? (ownsPhone() ? undefined : notes[0]);
  const isOwn = !nearest || nearest.pessoa === pessoa;
  const at = timeOf(timestamp);
  return { at, isOwn, isSettled: !isOwn && at < clock.now() - DAY, isCopied: false };
}

/**
 * Listens to the monitor, which repeats what it keeps to whoever listens: each reading comes with
 * what is known of it. What is measured meanwhile is the member's.
 */
export function onPressao(hear: (reading: BloodPressureReading, known: Known) => void) {
  // Some tell no seconds.
  const since = clock.now() - MINUTE;
  let isOver = false;

  async function know(reading: BloodPressureReading) {
    const { timestamp } = reading;
    if (!timestamp) return unknown(reading);
    if (timestamp >= since) await notePressure(timestamp);
    return recallPressure(timestamp);
  }

  const stop = deviceSdk.bloodPressure.onRealtimeBloodPressure(async (reading) => {
    if (!reading) return;
    const known = await know(reading).catch(() => unknown(reading));
    if (!isOver) hear(reading, known);
  });
  return () => {
    isOver = true;
    stop();
  };
}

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
  /** It seems to be from before they measured, but the monitor told it to them first. */
  isGuess?: boolean;
}

const member = () => personInUse(NOTES);

/** By time, the oldest first. */
const pressures = createNotes<Note[]>(NOTES, []);

/** A time that is still to come counts as now. */
const timeOf = (timestamp: number) => Math.min(timestamp, clock.now());

/** Notes that one is of the member in use, unless it is known whose it is, and where it arrived. */
export function notePressure(
  timestamp: number,
  arrived: Arrived = {},
  { pessoa = member(), isGuess = false }: Partial<Note> = {},
) {
  const at = timeOf(timestamp);
  return pressures.change((notes) => {
    const former = notes.find((note) => note.timestamp === timestamp);
    const note = { timestamp, at, pessoa, ...former, ...arrived };
    return [
      ...notes.filter((each) => each !== former),
      { ...note, isGuess: isGuess && former?.isGuess !== false },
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
  const noted = notes.find((note) => note.timestamp === timestamp);
  if (noted) {
    const { at, isGuess, isSaved = false, isCopied = false, isBrought = false } = noted;
    const isTheirs = noted.pessoa === pessoa;
    // From the iPhone's health record it gets into the member's by itself.
    const isThere = isSaved || isBrought || (isCopied && (await isAppSaudeSynced()));
    return { at, isOwn: isTheirs && !isGuess, isSettled: !isTheirs || isThere, isCopied };
  }
  // It was measured without the app: on the same person as the one before, and at first on the
  // phone's owner. Whoever has just measured knows better.
  const sure = notes.filter(({ isGuess }) => !isGuess);
  const last = sure.findLast((note) => note.timestamp <= timestamp);
  const nearest = last ?? (ownsPhone() ? undefined : sure[0]);
  const isOwn = !nearest || nearest.pessoa === pessoa;
  const at = timeOf(timestamp);
  return { at, isOwn, isSettled: !isOwn && at < clock.now() - DAY, isCopied: false };
}

/**
 * Listens to the monitor, which repeats what it keeps to whoever listens: each reading comes with
 * what is known of it. What is measured meanwhile is the member's. The monitor's clock may be slow,
 * so the newest one is offered to nobody else afterwards.
 */
export function onPressao(hear: (reading: BloodPressureReading, known: Known) => void) {
  // Some tell no seconds.
  const since = clock.now() - MINUTE;
  const pessoa = member();
  let newest = { timestamp: 0, isOwn: false, isSettled: true };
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
    if (isOver) return;
    const { timestamp } = reading;
    if (timestamp > newest.timestamp) newest = { ...known, timestamp };
    hear(reading, known);
  });
  return () => {
    isOver = true;
    stop();
    const { timestamp, isOwn, isSettled } = newest;
    if (!isSettled) void notePressure(timestamp, {}, { pessoa, isGuess: !isOwn }).catch(() => {});
  };
}

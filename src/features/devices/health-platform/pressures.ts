import isEqual from 'fast-deep-equal';
import { md5 } from 'js-md5';
import { DAY, MINUTE } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import type { HealthSample } from '@/platform/healthKit';
import { type BloodPressureReading, createNotes, deviceSdk, personInUse } from '../device-layer';
import { pressaoEmMmHg } from '../devices/parsers';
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
  /** By the monitor's clock. By this and the mark it is known again. */
  timestamp: number;
  mark: string;
  /** When it was measured, as far as that clock can be trusted: see `timeOf`. */
  at: number;
  pessoa: string;
  /** It seems to be from before they measured, but the monitor told it to them first. */
  isGuess?: boolean;
}

const member = () => personInUse(NOTES);

/** By when they were measured, the oldest first. */
const pressures = createNotes<Note[]>(NOTES, []);

/**
 * Tells two readings of one time apart: a clock that was never set may stand still. It is too short
 * to tell what they were, for notes outlast the sign-out.
 */
const markOf = (valor: number[]) => md5(valor.join('/')).slice(0, 2);

const YEAR = 365 * DAY;

/** The monitor's clock was never set. */
const isUnset = (timestamp: number) => timestamp < clock.now() - YEAR;

/** What seems to be still to come, or from a clock that was never set, counts as measured now. */
const timeOf = (timestamp: number) =>
  isUnset(timestamp) ? clock.now() : Math.min(timestamp, clock.now());

const findIn = (notes: Note[], reading: BloodPressureReading) => {
  const mark = markOf(pressaoEmMmHg(reading));
  return notes.find((note) => note.timestamp === reading.timestamp && note.mark === mark);
};

/** Notes that one is of the member in use, unless it is known whose it is, and where it arrived. */
export function notePressure(
  reading: BloodPressureReading,
  arrived: Arrived = {},
  { pessoa = member(), isGuess = false }: Partial<Note> = {},
) {
  const { timestamp } = reading;
  const mark = markOf(pressaoEmMmHg(reading));
  const at = timeOf(timestamp);
  return pressures.change((notes) => {
    const former = findIn(notes, reading);
    const note = { timestamp, mark, at, pessoa, ...former, ...arrived };
    return [
      ...notes.filter((each) => each !== former),
      { ...note, isGuess: isGuess && former?.isGuess !== false },
    ]
      .sort((a, b) => a.at - b.at)
      .slice(-MOST);
  });
}

type Sample = Pick<HealthSample, 'startDate' | 'value'>;

/** The iPhone may round the time. */
const isOf = ({ at, mark }: Note, { startDate, value }: Sample) =>
  Math.abs(at - Date.parse(startDate)) < 1000 && mark === markOf([value].flat());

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
  at: timeOf(timestamp || 0),
  isOwn: false,
  isSettled: false,
  isCopied: false,
});

export async function recallPressure(reading: BloodPressureReading): Promise<Known> {
  const { timestamp } = reading;
  const pessoa = member();
  const notes = await pressures.get();
  const noted = findIn(notes, reading);
  if (noted) {
    const { at, isGuess, isSaved = false, isCopied = false, isBrought = false } = noted;
    const isTheirs = noted.pessoa === pessoa;
    // From the iPhone's health record it gets into the member's by itself.
    const isThere = isSaved || isBrought || (isCopied && (await isAppSaudeSynced()));
    return { at, isOwn: isTheirs && !isGuess, isSettled: !isTheirs || isThere, isCopied };
  }
  // It was measured without the app: on the same person as the one before, and at first on the
  // phone's owner. Whoever has just measured knows better.
  const sure = notes.filter(({ isGuess }) => !isGuess).sort((a, b) => a.timestamp - b.timestamp);
  const last = sure.findLast((note) => note.timestamp <= timestamp);
  const nearest = last ?? (ownsPhone() ? undefined : sure[0]);
  const isOwn = nearest ? nearest.pessoa === pessoa : ownsPhone();
  const at = timeOf(timestamp);
  return { at, isOwn, isSettled: !isOwn && at < clock.now() - DAY, isCopied: false };
}

/**
 * Listens to the monitor, which repeats what it keeps to whoever listens: each reading comes once,
 * with what is known of it. What is measured meanwhile is the member's. The monitor's clock may be
 * slow, so the newest one is offered to nobody else afterwards, nor is any of a clock never set.
 */
export function onPressao(hear: (reading: BloodPressureReading, known: Known) => void) {
  // Some tell no seconds.
  const since = clock.now() - MINUTE;
  const pessoa = member();
  const heard: BloodPressureReading[] = [];
  let newest: { reading: BloodPressureReading; known: Known } | undefined;
  let isOver = false;

  const noteFirstTold = (reading: BloodPressureReading, { isOwn }: Known) =>
    notePressure(reading, {}, { pessoa, isGuess: !isOwn });

  async function know(reading: BloodPressureReading) {
    const { timestamp } = reading;
    if (!timestamp) return unknown(reading);
    if (timestamp >= since) await notePressure(reading);
    const known = await recallPressure(reading);
    if (isUnset(timestamp)) await noteFirstTold(reading, known);
    return known;
  }

  const stop = deviceSdk.bloodPressure.onRealtimeBloodPressure(async (reading) => {
    if (!reading || heard.some((each) => isEqual(each, reading))) return;
    heard.push(reading);
    const known = await know(reading).catch(() => unknown(reading));
    if (isOver) return;
    if (reading.timestamp > (newest?.reading.timestamp ?? 0)) newest = { reading, known };
    hear(reading, known);
  });
  return () => {
    isOver = true;
    stop();
    if (newest && !newest.known.isSettled)
      void noteFirstTold(newest.reading, newest.known).catch(() => {});
  };
}

import isEqual from 'fast-deep-equal';
import { md5 } from 'js-md5';
import { formatDate } from '@/core/format';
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
  /** When it was measured, as far as anybody can tell. */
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

/** What seems to be still to come counts as measured now. */
const timeOf = (timestamp: number) => Math.min(timestamp, clock.now());

/** Over a year back: it was measured then, or by a clock that was never set. */
const isLongAgo = (timestamp: number) => timestamp < clock.now() - 365 * DAY;

/** With new batteries a clock begins anew, at the first hour of some year. */
const hasBegunAnew = (timestamp: number) => formatDate(timestamp, 'DD/MM HH') === '01/01 00';

/** No pressure is measured in less, while what a monitor keeps comes at once. */
const MEASURING = 15_000;

const findIn = (notes: Note[], reading: BloodPressureReading) => {
  const mark = markOf(pressaoEmMmHg(reading));
  return notes.find((note) => note.timestamp === reading.timestamp && note.mark === mark);
};

/** Notes what is new of one; it is of the member in use, unless it is known whose it is. */
export function notePressure(
  reading: BloodPressureReading,
  news: Arrived & { at?: number } = {},
  { pessoa = member(), isGuess = false }: Partial<Note> = {},
) {
  const { timestamp } = reading;
  const mark = markOf(pressaoEmMmHg(reading));
  const at = timeOf(timestamp);
  return pressures.change((notes) => {
    const former = findIn(notes, reading);
    const note = { timestamp, mark, at, pessoa, ...former, ...news };
    return [
      ...notes.filter((each) => each !== former),
      { ...note, isGuess: isGuess && former?.isGuess !== false },
    ]
      .sort((a, b) => a.at - b.at)
      .slice(-MOST);
  });
}

type Sample = Pick<HealthSample, 'startDate' | 'value'>;

/** The iPhone may round the time, and give fractions of the value. */
const isOf = ({ at, mark }: Note, { startDate, value }: Sample) =>
  Math.abs(at - Date.parse(startDate)) < 1000 && mark === markOf([value].flat().map(Math.round));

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
  /** It was told before. */
  isNoted: boolean;
}

/** One without its time can't be known again. */
const unknown = ({ timestamp }: BloodPressureReading): Known => ({
  at: timeOf(timestamp || Number.POSITIVE_INFINITY),
  isOwn: false,
  isSettled: false,
  isCopied: false,
  isNoted: false,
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
    const isSettled = !isTheirs || isThere;
    return { at, isOwn: isTheirs && !isGuess, isSettled, isCopied, isNoted: true };
  }
  // It was measured without the app: on the same person as the one before, and at first on the
  // phone's owner. Whoever has just measured knows better.
  const at = timeOf(timestamp);
  const sure = notes.filter(({ isGuess }) => !isGuess);
  const last = sure.findLast((note) => note.at <= at);
  const nearest = last ?? (ownsPhone() ? undefined : sure[0]);
  const isOwn = nearest ? nearest.pessoa === pessoa : ownsPhone();
  const isSettled = !isOwn && at < clock.now() - DAY;
  return { at, isOwn, isSettled, isCopied: false, isNoted: false };
}

interface Told extends Known {
  /** Of those that the form may offer, none told so far was measured later. */
  isLatest: boolean;
}

/**
 * Listens to the monitor, which repeats what it keeps to whoever listens: each reading comes once,
 * with what is known of it. What is measured meanwhile is the member's. The monitor's clock may be
 * slow, so the latest one is offered to nobody else afterwards.
 *
 * Where a form waits for it, a new reading counts as measured now, though the monitor's clock was
 * never set: the member sees what they save. Elsewhere each keeps its own date.
 */
export function onPressao(
  hear: (reading: BloodPressureReading, told: Told) => void,
  { isAwaited = false } = {},
) {
  // Some tell no seconds.
  const since = clock.now() - MINUTE;
  const pessoa = member();
  const heard: BloodPressureReading[] = [];
  let quietSince = clock.now();
  let latest: { reading: BloodPressureReading; known: Known } | undefined;
  let isOver = false;

  const noteFirstTold = (reading: BloodPressureReading, { at, isOwn }: Known) =>
    notePressure(reading, { at }, { pessoa, isGuess: !isOwn });

  /** Whether one from long ago seems to be measured now, by a clock that is wrong. */
  async function isNew(timestamp: number, wasQuiet: boolean) {
    if (!isAwaited || !isLongAgo(timestamp)) return false;
    if (wasQuiet) return true;
    // What a phone without notes is told at once is its owner's.
    return hasBegunAnew(timestamp) && (ownsPhone() || (await pressures.get()).length > 0);
  }

  async function know(reading: BloodPressureReading, wasQuiet: boolean) {
    const { timestamp } = reading;
    if (!timestamp) return unknown(reading);
    if (timestamp >= since) await notePressure(reading);
    const known = await recallPressure(reading);
    if (known.isNoted || !(await isNew(timestamp, wasQuiet))) return known;
    // By its own date: others may follow, and show that the monitor has kept it for long.
    await noteFirstTold(reading, known);
    return { ...known, at: clock.now(), isSettled: false };
  }

  /** By the monitor's clock, unless that has begun anew since. */
  const isLatest = ({ timestamp }: BloodPressureReading, { at, isSettled }: Known) =>
    !isSettled && (at > (timestamp || 0) || timestamp >= (latest?.reading.timestamp ?? 0));

  const stopFollowing = deviceSdk.connection.connectedDeviceListener.on(() => {
    quietSince = clock.now();
  });
  const stopHearing = deviceSdk.bloodPressure.onRealtimeBloodPressure(async (reading) => {
    const wasQuiet = clock.now() - quietSince > MEASURING;
    quietSince = clock.now();
    if (!reading || heard.some((each) => isEqual(each, reading))) return;
    heard.push(reading);
    const known = await know(reading, wasQuiet).catch(() => unknown(reading));
    if (isOver) return;
    const told = { ...known, isLatest: isLatest(reading, known) };
    if (told.isLatest) latest = { reading, known };
    hear(reading, told);
  });
  return () => {
    isOver = true;
    stopFollowing();
    stopHearing();
    if (latest?.reading.timestamp) void noteFirstTold(latest.reading, latest.known).catch(() => {});
  };
}

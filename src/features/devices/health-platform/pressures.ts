import { DAY, MINUTE } from '@/core/util/durations';
import { parseJson } from '@/core/util/json';
import { clock } from '@/platform/clock';
import { createTurns } from '@/platform/inTurn';
import { secureStorage } from '@/platform/secureStorage';
import { type BloodPressureReading, deviceSdk, personInUse } from '../device-layer';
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
}

/** A pressure of which the phone knows whom it was measured on. Notes outlast the sign-out. */
interface Note extends Arrived {
  timestamp: number;
  pessoa: string;
}

const member = () => personInUse(NOTES);

/** By time, the oldest first. */
const getNotes = async () => parseJson<Note[]>(await secureStorage.get(NOTES)) ?? [];

const inTurn = createTurns();

/** Notes that one is of the member in use, unless it is known whose it is, and where it arrived. */
export function notePressure(timestamp: number, arrived: Arrived = {}) {
  const pessoa = member();
  return inTurn(async () => {
    const notes = await getNotes();
    const former = notes.find((note) => note.timestamp === timestamp);
    const next = [
      ...notes.filter((note) => note !== former),
      { timestamp, pessoa, ...former, ...arrived },
    ].sort((a, b) => a.timestamp - b.timestamp);
    await secureStorage.set(NOTES, JSON.stringify(next.slice(-MOST)));
  });
}

/** When those were measured that the members of this phone have saved. */
export const savedPressures = async () =>
  (await getNotes()).flatMap(({ timestamp, isSaved }) => (isSaved ? [timestamp] : []));

/** What the phone knows of a pressure that a monitor tells. */
export interface Known {
  /** It is the member's, as far as anybody can tell. */
  isOwn: boolean;
  /** The form needn't offer it: it is another person's, or gets into the record anyway. */
  isSettled: boolean;
  isCopied: boolean;
}

/** One without its time can't be known again. */
const UNKNOWN: Known = { isOwn: false, isSettled: false, isCopied: false };

async function recall(timestamp: number): Promise<Known> {
  const pessoa = member();
  const notes = await getNotes();
  const last = notes.findLast((note) => note.timestamp <= timestamp);
  if (last?.timestamp === timestamp) {
    const { isSaved = false, isCopied = false } = last;
    const isOwn = last.pessoa === pessoa;
    // From the iPhone's health record it gets into the member's by itself.
    const isSettled = !isOwn || isSaved || (isCopied && (await isAppSaudeSynced()));
    return { isOwn, isSettled, isCopied };
  }
  // It was measured without the app: on the same person as the one before, and at first on the
  // phone's owner. Whoever has just measured knows better.
  const nearest = last ?? (ownsPhone() ? undefined : notes[0]);
  const isOwn = !nearest || nearest.pessoa === pessoa;
  return { isOwn, isSettled: !isOwn && timestamp < clock.now() - DAY, isCopied: false };
}

/**
 * Listens to the monitor, which repeats what it keeps to whoever listens: each reading comes with
 * what is known of it. What is measured meanwhile is the member's.
 */
export function onPressao(hear: (reading: BloodPressureReading, known: Known) => void) {
  // Some tell no seconds.
  const since = clock.now() - MINUTE;
  let isOver = false;

  async function know({ timestamp }: BloodPressureReading) {
    if (!timestamp) return UNKNOWN;
    if (timestamp >= since) await notePressure(timestamp);
    return recall(timestamp);
  }

  const stop = deviceSdk.bloodPressure.onRealtimeBloodPressure(async (reading) => {
    if (!reading) return;
    const known = await know(reading).catch(() => UNKNOWN);
    if (!isOver) hear(reading, known);
  });
  return () => {
    isOver = true;
    stop();
  };
}

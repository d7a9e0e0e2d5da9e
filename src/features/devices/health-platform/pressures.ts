import { MINUTE } from '@/core/util/durations';
import { parseJson } from '@/core/util/json';
import { clock } from '@/platform/clock';
import { createTurns } from '@/platform/inTurn';
import { secureStorage } from '@/platform/secureStorage';
import { type BloodPressureReading, deviceSdk, personInUse } from '../device-layer';
import { isAppSaudeSynced } from './appSaude';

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
  /** There is nothing to save: it is another person's for certain, or the record gets it anyway. */
  isSettled: boolean;
  isCopied: boolean;
}

const UNKNOWN: Known = { isOwn: false, isSettled: false, isCopied: false };

/** Where nobody knows, a monitor has measured whom it measured before. */
async function recall(timestamp: number): Promise<Known> {
  const pessoa = member();
  const last = (await getNotes()).findLast((note) => note.timestamp <= timestamp);
  const isOwn = !last || last.pessoa === pessoa;
  if (!last || last.timestamp !== timestamp) return { ...UNKNOWN, isOwn };
  const { isSaved = false, isCopied = false } = last;
  // From the iPhone's health record it gets into the member's by itself.
  const isSettled = !isOwn || isSaved || (isCopied && (await isAppSaudeSynced()));
  return { isOwn, isSettled, isCopied };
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

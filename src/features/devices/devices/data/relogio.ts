import { failure, type Outcome, success } from '@/core/http';
import { holderIdentity } from '@/core/session';
import { dispatch, getState } from '@/core/store';
import { DAY } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import { createTurns } from '@/platform/inTurn';
import {
  deviceSdk,
  type HeartRateReading,
  type MotionRealtimeData,
  type SleepHistoryRecord,
  type SportHistoryRecord,
  TimeFormatEnum,
  wornSince,
} from '../../device-layer';
import { setDeviceTimestampLastHeart } from '../../device-layer/slice';
import { ownsHealthKit, saveHeartRateHK } from '../../health-platform/healthKit';
import { readHeartRates } from '../../health-platform/watch';

const { connection, sleep, sport, steps, time } = deviceSdk;

export interface DadosRelogio {
  /** The newest first. */
  batimentos?: HeartRateReading[];
  sono?: SleepHistoryRecord;
  movimento?: MotionRealtimeData;
  /** The newest first. */
  atividades?: SportHistoryRecord[];
}

/**
 * Whether the watch counts for whom the iPhone's health record belongs to: it is theirs, and they
 * act for themselves.
 */
async function isHolders() {
  const { usuario } = getState().beneficiario;
  const isTheirs = usuario != null && connection.connectedDevice?.usuario === usuario.id;
  return isTheirs && ownsHealthKit();
}

/** The record gets no more than one in that time, whatever a watch counts. */
const APART = 30_000;

/** How many are handed over before that is noted. */
const PORTION = 200;

const inTurn = createTurns();

async function copyHistory(readings: HeartRateReading[]) {
  const holder = holderIdentity();
  const watch = connection.connectedDevice;
  if (!watch || !(await isHolders())) return;
  const worn = await wornSince(watch);
  const { lastTimestampHeart } = getState().deviceController;
  const added = readings.filter(({ timestamp }) => timestamp > Math.max(lastTimestampHeart, worn));
  let reached = lastTimestampHeart;
  let written = 0;

  const note = () => {
    if (holder === holderIdentity())
      dispatch(setDeviceTimestampLastHeart({ lastTimestampHeart: reached }));
  };

  try {
    for (const [index, { heartRate, timestamp }] of added.entries()) {
      if (heartRate > 0 && timestamp - written > APART) {
        if (!(await isHolders())) break;
        await saveHeartRateHK(heartRate, new Date(timestamp));
        written = timestamp;
      }
      reached = timestamp;
      if (index % PORTION === PORTION - 1) note();
    }
  } finally {
    if (reached > lastTimestampHeart) note();
  }
}

async function readAndCopyHeartRates(now: Date) {
  const readings = await readHeartRates(now);
  void inTurn(() => copyHistory(readings)).catch(() => {});
  return [...readings].reverse();
}

/** Until a watch has closed the last night, the one before is the newest. */
async function readSleep(now: Date) {
  const night = await sleep.getSleepHistory(now);
  if (night?.sliceArray?.length) return night;
  return sleep.getSleepHistory(new Date(now.getTime() - DAY));
}

async function readWorkouts(now: Date) {
  const workouts = (await sport.getSportHistory(now)) ?? [];
  return [...workouts].sort((a, b) => b.startDate - a.startDate);
}

/** What a watch doesn't answer is missing; the rest shows all the same. */
const ifAnswered = <T>(answer: Promise<T>) =>
  answer.then(
    (value) => value ?? undefined,
    () => undefined,
  );

/** All that the watch of that address has counted. */
export async function lerRelogio(_address: string): Promise<Outcome<DadosRelogio>> {
  try {
    await time.setTime({ mode: TimeFormatEnum.TimeFormat24Hour });
  } catch {
    return failure('O relógio não respondeu.');
  }
  const now = clock.date();
  const [batimentos, sono, atividades, movimento] = await Promise.all([
    ifAnswered(readAndCopyHeartRates(now)),
    ifAnswered(readSleep(now)),
    ifAnswered(readWorkouts(now)),
    ifAnswered(steps.getMotionRealTimeSportData()),
  ]);
  return success({ batimentos, sono, atividades, movimento });
}

let lastLive = 0;

/** What the watch counts at this moment. */
export async function copyLive(heartRate: number) {
  const now = clock.date();
  if (now.getTime() - lastLive <= APART) return;
  lastLive = now.getTime();
  if (await isHolders()) await saveHeartRateHK(heartRate, now);
}

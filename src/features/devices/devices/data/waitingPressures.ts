import { useEffect } from 'react';
import { whileMemberStays } from '@/core/session';
import { dispatch, getState } from '@/core/store';
import { parseJson } from '@/core/util/json';
import { appEvents } from '@/platform/appEvents';
import { clock } from '@/platform/clock';
import { createTurns } from '@/platform/inTurn';
import { secureStorage } from '@/platform/secureStorage';
import type { BloodPressureReading } from '../../device-layer';
import { addBloodPressureData } from '../../device-layer/slice';
import {
  hasHealthKit,
  initHKPressurePermissions,
  ownsHealthKit,
  savePressureHK,
} from '../../health-platform/healthKit';
import { pressaoEmMmHg } from '../parsers';

const MOST = 500;
const BETWEEN = 3000;

const waiting = () => getState().bloodPressureDevice.registers;

const SETTLED = 'settledPressures';

/** More than a monitor keeps. */
const MOST_SETTLED = 1000;

/**
 * When those were taken that wait for nothing any more: they are written, or somebody else's. A
 * monitor repeats what it keeps, also to whoever signs in next, so this outlasts the sign-out.
 */
const getSettled = async () => parseJson<number[]>(await secureStorage.get(SETTLED)) ?? [];

async function settle({ timestamp }: BloodPressureReading) {
  const settled = [...(await getSettled()), timestamp].slice(-MOST_SETTLED);
  await secureStorage.set(SETTLED, JSON.stringify(settled));
}

const inTurn = createTurns();

/** Notes a new one at once, so that none is lost with the app. */
export async function keepForHealthKit(reading: BloodPressureReading) {
  if (!hasHealthKit()) return;
  const dropForFormer = whileMemberStays();
  await inTurn(async () => {
    const known = [...(await getSettled()), ...waiting().map(({ timestamp }) => timestamp)];
    if (known.includes(reading.timestamp)) return;
    const isOwners = ownsHealthKit();
    dropForFormer();
    if (isOwners) dispatch(addBloodPressureData([...waiting(), reading].slice(0, MOST)));
    else await settle(reading);
  });
}

let isWriting = false;

/** The newest waits no longer once the iPhone's health record has it. */
async function writeNewest() {
  const newest = waiting().at(-1);
  if (isWriting || !newest) return;
  isWriting = true;
  try {
    await savePressureHK(...pressaoEmMmHg(newest), new Date(newest.timestamp));
    await inTurn(() => settle(newest)).catch(() => {});
    dispatch(addBloodPressureData(waiting().filter((reading) => reading !== newest)));
  } catch {
    // The next turn tries again.
  } finally {
    isWriting = false;
  }
}

/** Hands over what waits, also from former days, one after the other while the screen is open. */
export function useWaitingPressures() {
  useEffect(() => {
    initHKPressurePermissions().catch(() => {});
    const stopWriting = clock.every(BETWEEN, () => void writeNewest());
    const stopFollowing = appEvents.onState((state) => {
      if (state === 'background') void writeNewest();
    });
    return () => {
      stopWriting();
      stopFollowing();
    };
  }, []);
}

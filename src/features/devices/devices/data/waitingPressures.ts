import isEqual from 'fast-deep-equal';
import { useEffect } from 'react';
import { dispatch, getState } from '@/core/store';
import { appEvents } from '@/platform/appEvents';
import { clock } from '@/platform/clock';
import type { BloodPressureReading } from '../../device-layer';
import { addBloodPressureData } from '../../device-layer/slice';
import {
  initHKPressurePermissions,
  ownsHealthKit,
  savePressureHK,
} from '../../health-platform/healthKit';
import { type Known, notePressure, recallPressure } from '../../health-platform/pressures';
import { pressaoEmMmHg } from '../parsers';

const MOST = 500;
const BETWEEN = 3000;

const waiting = () => getState().bloodPressureDevice.registers;

/** Notes a new one at once, so that none is lost with the app. */
export function keepForHealthKit(reading: BloodPressureReading, { isOwn, isCopied }: Known) {
  const waits = waiting().some((each) => isEqual(each, reading));
  if (!ownsHealthKit() || !isOwn || isCopied || waits) return;
  dispatch(addBloodPressureData([...waiting(), reading].slice(0, MOST)));
}

let isWriting = false;

/** The newest waits no longer once the iPhone's health record has it. */
async function writeNewest() {
  const newest = waiting().at(-1);
  if (isWriting || !newest || !ownsHealthKit()) return;
  isWriting = true;
  try {
    const { at } = await recallPressure(newest);
    await savePressureHK(...pressaoEmMmHg(newest), new Date(at));
    await notePressure(newest, { isCopied: true }).catch(() => {});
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

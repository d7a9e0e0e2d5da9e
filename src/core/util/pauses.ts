// For how long a pop-up stays away once the member has put it off.

import { clock } from '@/platform/clock';
import { storage } from '@/platform/storage';
import { DAY, MINUTE } from './durations';

export const pauseKey = (popup: string) => `IGNORE_MODAL_${popup}`;

/** As the clock on the wall read: a change to summer time shortens no pause. */
const onTheWall = (date: Date) => date.getTime() - date.getTimezoneOffset() * MINUTE;

export const putOff = (key: string) => storage.set(key, clock.date().toISOString());

export async function isOver(key: string, days: number) {
  const since = Date.parse((await storage.get(key)) ?? '');
  return Number.isNaN(since) || onTheWall(clock.date()) - onTheWall(new Date(since)) >= days * DAY;
}

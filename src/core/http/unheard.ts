import { everything } from '@/core/topic';
import { clock } from '@/platform/clock';
import { network } from '@/platform/network';

/**
 * By the first the back end has done what had reached it, and a line that dropped is mostly back. The
 * others are for one that is dead without the phone's noticing.
 */
const PAUSES = [3000, 12_000, 48_000];

let tries = 0;
/** The renewal that is to come. */
let next: { stop: () => void } | undefined;

/**
 * Nobody heard what became of a change: whatever shows it may be old, also where it is no load of the
 * change's own topic. All of it is asked for anew, once there is a line.
 */
export function renewAll() {
  next?.stop();
  next = undefined;
  tries = 0;
  renewOnceMore();
}

/** The renewal was lost itself. */
export function renewOnceMore() {
  const pause = PAUSES[tries];
  if (next || !pause) return;
  tries++;
  const own = { stop: clock.after(pause, () => void begin()) };
  next = own;

  async function begin() {
    // Not `onOnline` alone: Android never tells of a line that it takes for one without internet.
    const hasLine = await network.online();
    if (next !== own) return;
    if (hasLine) renew();
    else own.stop = network.onOnline((isOnline) => void (isOnline && renew()));
  }

  function renew() {
    own.stop();
    next = undefined;
    everything.changed();
  }
}

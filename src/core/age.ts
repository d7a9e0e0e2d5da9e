import { toDia } from '@/core/format/dates';
import { quietly } from '@/core/http/asker';
import { HOUR, MINUTE } from '@/core/util/durations';
import { appEvents } from '@/platform/appEvents';
import { clock } from '@/platform/clock';
import { network } from '@/platform/network';

/**
 * What the back end said then may have changed since. It counts for an hour, and never beyond
 * midnight: coming back later than that is like opening the app.
 */
export const isOld = (since: number) =>
  Math.abs(clock.now() - since) >= HOUR || toDia(new Date(since)) !== toDia(clock.date());

/** Runs at every midnight; after a night in the background, as soon as the app is back. */
export function onMidnight(run: () => void) {
  const wait = () => {
    const now = clock.date();
    const midnight = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1);
    return clock.at(midnight, () => {
      cancel = wait();
      run();
    });
  };
  let cancel = wait();
  return () => cancel();
}

/** Else every app in view would ask at midnight, in the same second. */
const SPREAD = 5 * MINUTE;

/** Runs whenever something that is shown may have become old. */
export function onTimePassed(run: () => void) {
  let cancelLate = () => {};
  const stops = [
    // What a phone that wakes up on another day says later is said already.
    appEvents.onState((state) => {
      if (state !== 'active') return;
      cancelLate();
      run();
    }),
    onMidnight(() => {
      cancelLate = clock.after(Math.random() * SPREAD, run);
    }),
    () => cancelLate(),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}

/** Runs whenever there is a signal again. */
export function onReconnect(run: () => void) {
  let wasOffline = false;
  return network.onOnline((isOnline) => {
    if (isOnline && wasOffline) run();
    wasOffline = !isOnline;
  });
}

/**
 * Runs at once, and anew when the member comes back to what has become old: that is like opening the
 * app, though nobody has pressed for it.
 */
export function onOpening(run: () => void) {
  let since = clock.now();
  run();
  return onTimePassed(() => {
    if (!isOld(since)) return;
    since = clock.now();
    quietly(run);
  });
}

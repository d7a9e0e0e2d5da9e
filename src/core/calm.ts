// Tells work that can wait when neither the member nor the line has anything else to do.
import { appEvents } from '@/platform/appEvents';
import { clock } from '@/platform/clock';

/** Longer than a screen takes to slide in, and than a thumb takes between two presses. */
const PAUSE = 500;

let stirs = 0;
let touchedAt = 0;
let underWay = 0;

/** The member is doing something. */
export function stir() {
  stirs += 1;
}

/** Their finger comes down, or the mouse. It is left to whatever lies there. */
export function touch() {
  touchedAt = clock.now();
  stir();
  return false;
}

/** Milliseconds since it last did. */
export const sinceTouch = () => Math.max(0, clock.now() - touchedAt);

/** Somebody waits for this: there is no calm until it has ended. */
export function awaited<T>(work: Promise<T>): Promise<T> {
  const end = () => {
    underWay -= 1;
    stir();
  };
  underWay += 1;
  work.then(end, end);
  return work;
}

/** Runs after a pause in which nothing happened, with the app in front. Returns what cancels it. */
export function whenCalm(run: () => void, pause = PAUSE): () => void {
  let cancel: () => void;

  function wait() {
    const before = stirs;
    const look = () =>
      stirs === before && underWay === 0 && appEvents.state() === 'active' ? run() : wait();
    cancel = clock.after(pause, () => {
      cancel = appEvents.whenIdle(look);
    });
  }

  wait();
  return () => cancel();
}

import { clock } from '@/platform/clock';

const LONGEST_WAIT = 1000;

/** Runs once the app has nothing more urgent to draw. Returns what cancels it. */
export function whenIdle(run: () => void): () => void {
  if (typeof requestIdleCallback === 'undefined') return clock.after(0, run);
  const task = requestIdleCallback(() => run(), { timeout: LONGEST_WAIT });
  return () => cancelIdleCallback(task);
}

import { clock } from '@/platform/clock';

const LONGEST_WAIT = 1000;

/** A browser may be idle before it paints what it was just given. A hidden page is never painted. */
const isPainted = () => typeof document !== 'undefined' && !document.hidden;

/** Runs once the app has nothing more urgent to draw. Returns what cancels it. */
export function whenIdle(run: () => void): () => void {
  if (typeof requestIdleCallback === 'undefined') return clock.after(0, run);
  let cancel: () => void;
  const wait = () => {
    const task = requestIdleCallback(() => run(), { timeout: LONGEST_WAIT });
    cancel = () => cancelIdleCallback(task);
  };
  if (isPainted()) {
    const picture = requestAnimationFrame(wait);
    cancel = () => cancelAnimationFrame(picture);
  } else wait();
  return () => cancel();
}

/** Resolves once the browser or phone has shown what is being drawn. */
export const painted = () =>
  new Promise<void>((resolve) => {
    if (typeof document !== 'undefined' && document.hidden) resolve();
    else requestAnimationFrame(() => setTimeout(resolve));
  });

import { createContext, use, useEffect } from 'react';

/**
 * What is on its way in the dialog around. Until it has ended nobody can close the dialog: opened
 * for something else meanwhile, it would take the answer for that one's. One where nothing is
 * changed says `mayLeave`.
 */
export const Holds = createContext({
  isHeld: false,
  count: (_change: (before: number) => number) => {},
});

/** The look of what can't be pressed until then. */
export const waiting = { opacity: 0.4 };

/** Whether the way out of the dialog around waits. */
export const useIsHeld = () => use(Holds).isHeld;

/** Holds the dialog around, if there is one. A busy `Button` does so by itself. */
export const useHold = (when: boolean) => useCounted(when, use(Holds).count);

type Count = (change: (before: number) => number) => void;

/** Counts as one more for as long as that is so. */
export function useCounted(when: boolean, count: Count) {
  useEffect(() => {
    if (!when) return;
    count((before) => before + 1);
    return () => count((before) => before - 1);
  }, [when, count]);
}

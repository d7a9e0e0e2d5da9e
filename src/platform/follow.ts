import { tell } from '@/platform/event';

/**
 * Tells a listener of a state: the current one as soon as it is known, then each change. Returns
 * what ends it.
 */
export function follow<T>(
  current: () => Promise<T>,
  onChange: (report: (state: T) => void) => () => void,
  listener: (state: T) => void,
): () => void {
  let last: { state: T } | undefined;
  let ended = false;

  function report(state: T) {
    if (ended || last?.state === state) return;
    last = { state };
    tell(listener, state);
  }

  const end = onChange(report);
  current().then(
    (state) => {
      // What changed meanwhile is newer than this answer.
      if (!last) report(state);
    },
    () => undefined,
  );
  return () => {
    ended = true;
    end();
  };
}

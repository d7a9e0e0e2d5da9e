/**
 * For a screen that may be left in the middle of a change. Opened again at once, it would load what
 * stood before and go on showing that: it waits for the change instead.
 */
export function changesUnderWay() {
  let last: Promise<unknown> = Promise.resolve();

  return {
    add<T>(change: Promise<T>) {
      last = Promise.allSettled([last, change]);
      return change;
    },
    after: <T>(load: () => Promise<T>) => last.then(() => load()),
  };
}

/**
 * The changes of one record. Whoever leaves while one is on its way and comes back would be shown
 * the record from before, and ask a second time: a load waits until the change has `ended`.
 */
export function trackChanges() {
  let last: Promise<unknown> = Promise.resolve();

  return {
    send<T>(change: Promise<T>) {
      last = change.catch(() => {});
      return change;
    },
    ended: () => last,
  };
}

import type { UnknownAction } from '@reduxjs/toolkit';
import { dispatch } from '@/core/store';
import { presentAsker } from './asker';
import type { Outcome } from './outcome';

/**
 * A load whose answer goes into the store, where other screens read it too. One that comes late
 * would put back what has changed since: it is dropped if nobody waits for it any more, or if the
 * answer to a later question is there already.
 *
 * `export const loadCount = intoStore(getCount, ({ total }) => setBadge({ bills: total }));`
 */
export function intoStore<Args extends unknown[], T>(
  load: (...args: Args) => Promise<Outcome<T>>,
  store: (answer: T) => UnknownAction,
) {
  let asked = 0;
  let stored = 0;
  return async (...args: Args) => {
    const { isWanted } = presentAsker();
    const question = ++asked;
    const outcome = await load(...args);
    if (outcome.ok && isWanted() && question > stored) {
      stored = question;
      dispatch(store(outcome.data));
    }
    return outcome;
  };
}

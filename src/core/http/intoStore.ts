import type { UnknownAction } from '@reduxjs/toolkit';
import { dispatch } from '@/core/store';
import { presentAsker } from './asker';
import type { Outcome } from './outcome';

/**
 * Keeps an older answer from taking the place of a later one, whoever asked. Call it as a question
 * begins; what it returns tells whether the answer still is news.
 */
export function inOrder() {
  let asked = 0;
  let latest = 0;
  return () => {
    const question = ++asked;
    return () => {
      const isNews = question > latest;
      if (isNews) latest = question;
      return isNews;
    };
  };
}

/**
 * A load whose answer goes into the store, where other screens read it too. One that comes late
 * would put back what has changed since: it is dropped if nobody waits for it any more, or if the
 * answer to a later question is there already.
 *
 * What can't go this way asks `presentAsker().isWanted()`, taken before the first `await`. Outside
 * `useLoad` nobody says what is wanted: a press that has to know more asks the service itself and stores
 * nothing, or says it by `askedBy`.
 *
 * `export const loadCount = intoStore(getCount, ({ total }) => setBadge({ bills: total }));`
 */
export function intoStore<Args extends unknown[], T>(
  load: (...args: Args) => Promise<Outcome<T>>,
  store: (answer: T) => UnknownAction,
) {
  const begin = inOrder();
  return async (...args: Args) => {
    const { isWanted } = presentAsker();
    const isNews = begin();
    const outcome = await load(...args);
    if (outcome.ok && isWanted() && isNews()) dispatch(store(outcome.data));
    return outcome;
  };
}

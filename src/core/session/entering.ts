import { askedBy, presentAsker } from '@/core/http/asker';
import { Dropped } from '@/core/http/outcome';
import { getState } from '@/core/store';
import { forgetEntries, memberToken, resumeSession } from './tokens';

/** Takes a sign-in one step on, unless it is over. */
export type Step = <T>(begin: () => Promise<T>) => Promise<T>;

let end = () => {};

/**
 * Ends the sign-in that has yet to open the app, for its member has gone another way: whatever is
 * still answered to it comes to nothing, and whoever waits for it does so no longer.
 */
export function endSignIn() {
  end();
  if (!memberToken() || getState().auth.isAuthenticated) return;
  resumeSession();
  void forgetEntries().catch(() => {});
}

/** Begins a sign-in. Another one, a sign-out or the leaving of its screen ends it. */
export function beginSignIn(): Step {
  endSignIn();
  let isOver = false;
  const over = new Promise<never>((_, reject) => {
    end = () => {
      isOver = true;
      reject(new Dropped());
    };
  });
  over.catch(() => {});
  const isWanted = () => !isOver;

  return async (begin) => {
    if (isOver) throw new Dropped();
    return Promise.race([askedBy({ ...presentAsker(), isWanted }, begin), over]);
  };
}

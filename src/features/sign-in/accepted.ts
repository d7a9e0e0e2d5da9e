import { DEFAULT_MESSAGE, type Outcome } from '@/core/http';

/** Without the back end's yes nothing was done, and the member has to hear of it. */
export const accepted = <T>(outcome: Outcome<T>, isYes: (data: T) => unknown): Outcome<T> =>
  outcome.ok && !isYes(outcome.data)
    ? { ok: false, shown: false, error: { code: '', message: DEFAULT_MESSAGE } }
    : outcome;

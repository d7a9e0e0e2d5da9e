import type { Service } from './client';
import { type ApiError, DEFAULT_MESSAGE, hasError } from './errors';
import { RequestRejected } from './failure';

export type Outcome<T> =
  | { ok: true; data: T }
  /** `shown`: the member has been told already. */
  | { ok: false; error: ApiError; shown: boolean };

/**
 * Calls a service and says in one answer how it went. The client resolves a failed call to nothing
 * and an empty answer to an empty text, so this holds also while others call the same service.
 */
export async function outcomeOf<Args extends unknown[], T>(
  call: Service<Args, T | undefined>,
  ...args: Args
): Promise<Outcome<T>> {
  let error: ApiError = { code: '', message: DEFAULT_MESSAGE };
  try {
    const data = await call(...args);
    if (data !== undefined) return { ok: true, data };
    hasError(call, (code, message) => {
      error = { code, message };
    });
    return { ok: false, error, shown: true };
  } catch (rejection) {
    const shown = rejection instanceof RequestRejected && rejection.reason === 'dropped';
    return { ok: false, error, shown };
  }
}

/** A failure that the member has not been told of yet. */
export const failed = (message = DEFAULT_MESSAGE) =>
  ({ ok: false, error: { code: '', message }, shown: false }) as const;

/**
 * Without the back end's yes nothing was done, and the member has to hear of it. Unless told
 * otherwise any answer is a yes, an empty one is not.
 */
export const accepted = <T>(
  outcome: Outcome<T>,
  isYes: (data: T) => unknown = Boolean,
): Outcome<T> => (outcome.ok && !isYes(outcome.data) ? failed() : outcome);

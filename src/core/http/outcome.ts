import { crashReports } from '@/platform/crashReports';
import { type ApiError, DEFAULT_MESSAGE, isLasting, isRefusal, UNEXPECTED_MESSAGE } from './errors';

/** How a call went. `ok` only when the back end said yes. */
export type Outcome<T = unknown> = { ok: true; data: T } | Failure;

export interface Failure {
  ok: false;
  error: ApiError;
  /** The member has been told of it already. */
  shown: boolean;
  /** Nobody waits for the answer any more: it was cancelled, or the person it was for has left. */
  dropped?: true;
}

export const success = <T>(data: T) => ({ ok: true, data }) as const;

/** For a load that learned nothing new: what it shows stays. */
export const AS_SHOWN: Outcome<never> = success(undefined as never);

/** One that the member has not been told of yet. */
export const failure = (message = DEFAULT_MESSAGE): Failure => ({
  ok: false,
  error: { code: '', message },
  shown: false,
});

/** No answer says what became of the change. */
export const isInDoubt = (outcome: Outcome) =>
  !outcome.ok && !outcome.dropped && !outcome.error.isUnsent && !isRefusal(outcome.error);

/** It was refused by a server in trouble, which may have taken it before. */
export const isFromTrouble = (outcome: Outcome) =>
  !outcome.ok && isRefusal(outcome.error) && !isLasting(outcome.error);

/** Ends a call that nobody waits for any more, from however deep. */
export class Dropped extends Error {
  override name = 'Dropped';
}

/** Ends a call before it goes out: what has to come before it got no answer. */
export class Unsent extends Error {
  override name = 'Unsent';
}

/** For what may fail without a fault of ours, such as a download: `download(…).then(success, orFailure())`. */
export const orFailure = (message?: string) => (error: unknown) => {
  if (error instanceof Dropped) throw error;
  return failure(message);
};

/** Runs a call that never rejects afterwards. What breaks it off is a fault of ours, and reported. */
export async function attempt<T>(
  call: () => Promise<Outcome<T>>,
  message = UNEXPECTED_MESSAGE,
): Promise<Outcome<T>> {
  try {
    return await call();
  } catch (error) {
    if (error instanceof Dropped) return { ...failure(), dropped: true };
    crashReports.error(error);
    return failure(message);
  }
}

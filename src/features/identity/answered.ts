import type { Outcome } from '@/core/http';

export const FAILED = { ok: false, shown: false, error: { code: '', message: '' } } as const;

/** An empty answer proves nothing: here it counts as a failure. */
export const answered = <T>(outcome: Outcome<T>): Outcome<T> =>
  outcome.ok && !outcome.data ? FAILED : outcome;

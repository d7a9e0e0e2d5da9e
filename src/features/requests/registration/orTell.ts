import type { Failure, Outcome } from '@/core/http';
import { say } from '@/core/say';

/**
 * Says what has failed, beside the support page. A reason that came with a no speaks for itself, and
 * so does a failure whose code `isTold` knows.
 */
export async function orTell<T>(
  change: Promise<Outcome<T>>,
  message: string,
  isTold?: (code: string) => boolean,
) {
  const outcome = await change;
  if (outcome.ok || outcome.dropped) return outcome;
  const { code, isNo, isUnknown } = outcome.error;
  if (!isNo && !isUnknown && !isTold?.(code)) say('error', message);
  return outcome;
}

/** Keeps something from being sent, for a reason that speaks for itself. */
export const refusal = (message: string): Failure => ({
  ok: false,
  error: { code: '', message, isNo: true },
  shown: false,
});

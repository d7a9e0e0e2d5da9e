import type { Outcome } from '@/core/http';
import { say } from '@/core/say';

/** Says what has failed, beside the support page. A reason that came with a no speaks for itself. */
export async function orTell<T>(change: Promise<Outcome<T>>, message: string) {
  const outcome = await change;
  if (outcome.ok || outcome.dropped) return outcome;
  const { isNo, isUnknown } = outcome.error;
  if (!isNo && !isUnknown) say('error', message);
  return outcome;
}

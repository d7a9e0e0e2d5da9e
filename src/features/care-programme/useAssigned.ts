import { useLoad } from '@/core/hooks';
import type { Outcome } from '@/core/http';
import { topic } from '@/core/topic';

/** What the back end has sent only now. Lists are of it; the home asks for itself. */
export const assigned = topic();

/** Has the back end send what is due. The list doesn't wait for that, and asks anew after it. */
export function useAssigned(assign: () => Promise<Outcome>) {
  useLoad(async () => {
    const outcome = await assign();
    if (outcome.ok) assigned.changed();
    return outcome;
  }, []);
}

import { useEffect, useEffectEvent } from 'react';
import type { Outcome } from '@/core/http';
import { topic } from '@/core/topic';

/** What the back end has sent only now. Lists are of it; the home asks for itself. */
export const assigned = topic();

/** Has the back end send what is due. The list doesn't wait for that, and asks anew after it. */
export function useAssigned(assign: () => Promise<Outcome>) {
  const ask = useEffectEvent(async () => {
    const { ok } = await assign();
    if (ok) assigned.changed();
  });
  useEffect(() => void ask(), []);
}

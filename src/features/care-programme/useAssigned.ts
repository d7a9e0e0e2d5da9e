import { useEffect, useEffectEvent } from 'react';
import type { Outcome } from '@/core/http';
import type { Topic } from '@/core/topic';

/** Has the back end send what is due. Its list doesn't wait for that, and asks anew after it. */
export function useAssigned(assign: () => Promise<Outcome>, changed: Topic) {
  const ask = useEffectEvent(async () => {
    const { ok } = await assign();
    if (ok) changed.changed();
  });
  useEffect(() => void ask(), []);
}

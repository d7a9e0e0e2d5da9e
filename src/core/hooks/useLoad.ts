import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ApiError, Outcome } from '@/core/http';

export interface Loaded<T> {
  /** The answer for the present key; nothing until it is there. */
  data: T | undefined;
  error: ApiError | undefined;
  isLoading: boolean;
  /** Asks again and keeps what is shown meanwhile. */
  reload: () => Promise<void>;
}

type Key = string | number | boolean | undefined;

interface Answer<T> {
  key: Key;
  data?: T;
  error?: ApiError;
}

/**
 * Loads what belongs to a key: a card, a period, a filter. Only the answer to the latest question
 * is shown, and nothing of a former key. Without a key nothing is asked.
 *
 * `const bills = useLoad(cartao, () => outcomeOf(getBoletos, cartao));`
 */
export function useLoad<T>(key: Key, load: () => Promise<Outcome<T>>): Loaded<T> {
  const [answer, setAnswer] = useState<Answer<T>>();
  const [pending, setPending] = useState(0);
  const latest = useRef<object>(undefined);

  const reload = async () => {
    const question = {};
    latest.current = question;
    setPending((count) => count + 1);
    const outcome = await load().finally(() => setPending((count) => count - 1));
    if (latest.current !== question) return;
    setAnswer((before) =>
      outcome.ok
        ? { key, data: outcome.data }
        : {
            key,
            data: before && before.key === key ? before.data : undefined,
            error: outcome.error,
          },
    );
  };

  const loadForKey = useEffectEvent(reload);
  useEffect(() => {
    if (key === undefined) return;
    void loadForKey();
    return () => {
      latest.current = undefined;
    };
  }, [key]);

  const current = answer?.key === key ? answer : undefined;
  return {
    data: current?.data,
    error: current?.error,
    isLoading: pending > 0 || (key !== undefined && !current),
    reload,
  };
}

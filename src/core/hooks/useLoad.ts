import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ApiError, Outcome } from '@/core/http';
import { outcomeFrom } from './outcomeFrom';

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
  const [isAsking, setAsking] = useState(false);
  const latest = useRef<object>(undefined);

  const reload = async () => {
    if (key === undefined) return;
    const question = {};
    latest.current = question;
    setAsking(true);
    const outcome = await outcomeFrom(load);
    if (latest.current !== question) return;
    setAsking(false);
    setAnswer((before) =>
      outcome.ok
        ? { key, data: outcome.data }
        : { key, data: before?.key === key ? before.data : undefined, error: outcome.error },
    );
  };

  const loadForKey = useEffectEvent(reload);
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked anew for each key
  useEffect(() => {
    void loadForKey();
    return () => {
      latest.current = undefined;
    };
  }, [key]);

  const current = answer?.key === key ? answer : undefined;
  return {
    data: current?.data,
    error: current?.error,
    isLoading: key !== undefined && (isAsking || !current),
    reload,
  };
}

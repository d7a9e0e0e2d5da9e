import { createEvent } from '@/platform/event';

/**
 * What a change and a load have in common: the member's appointments, their bills. A service says
 * which topic it `changes`, a load which one it is `of`: it waits for what is under way, and asks
 * anew after it.
 */
export interface Topic {
  /** Notes a change until it has ended, however it ends: a refusal too may show old news up. */
  during<T>(change: Promise<T>): Promise<T>;
  isUnderWay(): boolean;
  /** Resolves once nothing is under way. */
  settled(): Promise<unknown>;
  /** For a change that no service made, such as one that a notification tells of. */
  changed(): void;
  onChange(listener: () => void): () => void;
}

export function topic(): Topic {
  const change = createEvent<[]>();
  const underWay = new Set<Promise<unknown>>();
  return {
    async during(promise) {
      underWay.add(promise);
      try {
        return await promise;
      } finally {
        underWay.delete(promise);
        change.emit();
      }
    },
    isUnderWay: () => underWay.size > 0,
    settled: () => Promise.allSettled(underWay),
    changed: () => change.emit(),
    onChange: change.on,
  };
}

/** One topic, several, or none. */
export type Topics = Topic | readonly Topic[] | undefined;

export const eachOf = (topics: Topics): readonly Topic[] => (topics ? [topics].flat() : []);

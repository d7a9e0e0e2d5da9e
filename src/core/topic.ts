import { clock } from '@/platform/clock';
import { createEvent } from '@/platform/event';

/** What somebody shows of a topic. */
interface Shown {
  /** When the back end said so. */
  since: number;
  /** It is being asked for anew, or could not be renewed. */
  isDoubtful: boolean;
}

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
  /** For what the member has changed where no service `changes` it, and no load waited for it. */
  changedHere(): void;
  /** For what others have changed, such as what a notification tells of. */
  changed(): void;
  onChange(listener: () => void): () => void;
  /** When the member's last change ended. */
  changedHereAt(): number;
  /** Notes what is shown of it. Returns what ends that. */
  show(shown: Shown): () => void;
  /** How old that makes what is handed on from it; 0 where it can't be relied on. */
  shownSince(): number;
}

export function topic(): Topic {
  const change = createEvent<[]>();
  const underWay = new Set<Promise<unknown>>();
  const inSight = new Set<Shown>();
  let changedHereAt = 0;
  function changedHere() {
    changedHereAt = clock.now();
    change.emit();
  }
  return {
    async during(promise) {
      underWay.add(promise);
      try {
        return await promise;
      } finally {
        underWay.delete(promise);
        changedHere();
      }
    },
    isUnderWay: () => underWay.size > 0,
    settled: () => Promise.allSettled(underWay),
    changedHere,
    changed: () => change.emit(),
    onChange: change.on,
    changedHereAt: () => changedHereAt,
    show(shown) {
      inSight.add(shown);
      return () => void inSight.delete(shown);
    },
    shownSince() {
      const all = [...inSight];
      if (all.some(({ isDoubtful }) => isDoubtful)) return 0;
      // The screens further down may show something older than what the member has before them.
      return all.length > 0 ? Math.max(...all.map(({ since }) => since)) : clock.now();
    },
  };
}

/** All that is shown, whatever it is of: no service `changes` this, and each load follows it. */
export const everything = topic();

/** One topic, several, or none. */
export type Topics = Topic | readonly Topic[] | undefined;

export const eachOf = (topics: Topics): readonly Topic[] => (topics ? [topics].flat() : []);

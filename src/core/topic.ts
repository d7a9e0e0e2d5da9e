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
 * Services keep copies of each other's records, and hear of a change some seconds late. So the member's
 * own changes are told of again, this long after them.
 */
const LAGS = [3000, 10_000];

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
  /** `isAgain`: it was told of already, and most likely nothing is new. */
  onChange(listener: (isAgain: boolean) => void): () => void;
  /** Whether services may still answer as if the member had changed nothing. */
  mayLag(): boolean;
  /** Notes what is shown of it. Returns what ends that. */
  show(shown: Shown): () => void;
  /** How old that makes what is handed on from it; 0 where it can't be relied on. */
  shownSince(): number;
}

export function topic(): Topic {
  const change = createEvent<[isAgain: boolean]>();
  const underWay = new Set<Promise<unknown>>();
  const inSight = new Set<Shown>();
  let reminders: (() => void)[] = [];
  let mayLag = false;
  function changedHere() {
    for (const cancel of reminders) cancel();
    mayLag = true;
    reminders = LAGS.map((lag) =>
      clock.after(lag, () => {
        mayLag = lag !== LAGS.at(-1);
        change.emit(true);
      }),
    );
    change.emit(false);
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
    changed: () => change.emit(false),
    onChange: change.on,
    mayLag: () => mayLag,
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

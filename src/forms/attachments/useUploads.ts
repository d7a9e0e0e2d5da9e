import isEqual from 'fast-deep-equal';
import { useState } from 'react';
import { attempt, type Failure, keepAsker, type Outcome, success, tell } from '@/core/http';
import { whileMemberStays } from '@/core/session';
import { clock } from '@/platform/clock';
import type { Arrived, Progress } from '../progress';

export interface UploadState {
  isVisible: boolean;
  /** Number of the file on its way, from 1. */
  current: number;
  total: number;
  /** From 0 to 100. */
  progress: number;
}

/** Long enough for the member to see what happens when it is over at once. */
const PAUSE = 250;

/**
 * Sends the files of a request one after another, and stops at the first failure. When the member
 * tries again, the files that have arrived stay where they are. Which ones they are can be `kept`
 * elsewhere. `marksLast` where the back end learns from a mark on the last file that all are there.
 */
export function useUploads(marksLast: boolean, kept?: Progress['arrived']) {
  const [state, setState] = useState<UploadState>({
    isVisible: false,
    current: 0,
    total: 0,
    progress: 0,
  });
  const own = useState<Arrived>();
  const [arrived, setArrived] = kept ?? own;

  const change = (part: Partial<UploadState>) => setState((whole) => ({ ...whole, ...part }));

  /**
   * `request` tells one request from another; without it every file is sent each time. `finish`
   * runs once all of them are there, and its answer takes the place of the last file's.
   */
  async function sendAll<T, End = T>(
    request: unknown,
    uris: string[],
    send: (index: number, isLast: boolean) => Promise<Outcome<T>>,
    finish?: () => Promise<Outcome<End>>,
  ): Promise<Outcome<T | End | undefined>> {
    const isAgain = request !== undefined && isEqual(arrived?.request, request);
    let there = (isAgain && arrived?.uris) || [];
    const missing = [...uris.keys()].filter((index) => !there.includes(uris[index] as string));
    // With the file that failed taken away, one that has arrived goes again, to bear the mark.
    const queue = marksLast && missing.length === 0 ? [...uris.keys()].slice(-1) : missing;
    let outcome: Outcome<T | End | undefined> = success(undefined);

    const dropForFormer = whileMemberStays();
    const ask = keepAsker();
    const take = <Answer>(step: () => Promise<Outcome<Answer>>) =>
      attempt(async () => {
        dropForFormer();
        return ask(step);
      });

    function breakOff(failure: Failure) {
      setArrived({ request, uris: there });
      return tell(failure);
    }

    const total = uris.length;
    const first = queue[0] ?? total;
    const progress = Math.round((100 * first) / total) || 0;
    change({ isVisible: true, current: Math.min(first + 1, total), total, progress });
    await clock.sleep(PAUSE);
    for (const index of queue) {
      change({ current: index + 1 });
      outcome = await take(() => send(index, marksLast && index === queue.at(-1)));
      if (!outcome.ok) return breakOff(outcome);
      there = [...there, uris[index] as string];
    }
    if (finish) outcome = await take(finish);
    if (!outcome.ok) return breakOff(outcome);
    setArrived(undefined);
    await clock.sleep(PAUSE);
    return outcome;
  }

  return {
    state,
    /** The files that were through when the sending broke off. */
    arrived: arrived?.uris,
    sendAll,
    showProgress: (progress: number) => change({ progress: Math.round(progress) }),
    hide: () => change({ isVisible: false }),
  };
}

import isEqual from 'fast-deep-equal';
import { useRef, useState } from 'react';
import { type Outcome, success, tell } from '@/core/http';
import { clock } from '@/platform/clock';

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
 * tries again, the files that have arrived stay where they are.
 */
export function useUploads() {
  const [state, setState] = useState<UploadState>({
    isVisible: false,
    current: 0,
    total: 0,
    progress: 0,
  });
  const arrived = useRef<{ request: unknown; uris: string[] }>(undefined);

  const change = (part: Partial<UploadState>) => setState((whole) => ({ ...whole, ...part }));

  /** `request` tells one request from another; without it every file is sent each time. */
  async function sendAll<T>(
    request: unknown,
    uris: string[],
    send: (index: number, isLast: boolean) => Promise<Outcome<T>>,
  ): Promise<Outcome<T | undefined>> {
    const last = uris.length - 1;
    const before = isEqual(arrived.current?.request, request) ? arrived.current?.uris : undefined;
    // The last file always goes: it says that the request is complete.
    const first = Math.max(0, Math.min(last, commonStart(before ?? [], uris)));
    let outcome: Outcome<T | undefined> = success(undefined);

    change({ isVisible: true, current: 0, total: uris.length, progress: 0 });
    await clock.sleep(PAUSE);
    for (let index = first; index <= last; index++) {
      change({ current: index + 1 });
      outcome = await send(index, index === last);
      if (!outcome.ok) {
        arrived.current =
          request === undefined ? undefined : { request, uris: uris.slice(0, index) };
        return tell(outcome);
      }
    }
    arrived.current = undefined;
    await clock.sleep(PAUSE);
    return outcome;
  }

  return {
    state,
    sendAll,
    showProgress: (progress: number) => change({ progress: Math.round(progress) }),
    hide: () => change({ isVisible: false }),
  };
}

function commonStart(some: string[], others: string[]) {
  const end = some.findIndex((text, index) => text !== others[index]);
  return end < 0 ? some.length : end;
}

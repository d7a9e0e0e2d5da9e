import { useEffect, useState } from 'react';
import { clock, type commonClock } from '@/platform/clock';

const SECOND = 1000;

/**
 * Whole seconds until a moment, by the phone's clock or the common one. It is read at every change,
 * so they are right after a sleep.
 */
export function useSecondsLeft(end: number, time: typeof commonClock = clock) {
  const [read, setRead] = useState(() => ({ end, now: time.now() }));
  if (!Object.is(read.end, end)) setRead({ end, now: time.now() });
  const seconds = Math.max(0, Math.floor((end - read.now) / SECOND)) || 0;

  useEffect(() => {
    const nextChange = end - seconds * SECOND + 1;
    return seconds > 0 ? time.at(nextChange, () => setRead({ end, now: time.now() })) : undefined;
  }, [end, seconds, time]);

  return seconds;
}

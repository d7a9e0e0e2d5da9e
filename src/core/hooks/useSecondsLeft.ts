import { useEffect, useState } from 'react';
import { clock } from '@/platform/clock';

const SECOND = 1000;

/** Whole seconds until a moment. The clock is read at every change, so it is right after a sleep. */
export function useSecondsLeft(end: number) {
  const [read, setRead] = useState(() => ({ end, now: clock.now() }));
  if (!Object.is(read.end, end)) setRead({ end, now: clock.now() });
  const seconds = Math.max(0, Math.floor((end - read.now) / SECOND)) || 0;

  useEffect(() => {
    const nextChange = end - seconds * SECOND + 1;
    return seconds > 0 ? clock.at(nextChange, () => setRead({ end, now: clock.now() })) : undefined;
  }, [end, seconds]);

  return seconds;
}

import { useEffect, useState } from 'react';
import { clock } from '@/platform/clock';

const READING_TIME = 600;

/** On the edge of a rule every frame says something else: each text stays long enough to be read. */
export function useReadable(text: string) {
  const [shown, setShown] = useState(() => ({ text, since: clock.now() }));

  useEffect(() => {
    if (text === shown.text) return;
    const wait = Math.max(0, shown.since + READING_TIME - clock.now());
    return clock.after(wait, () => setShown({ text, since: clock.now() }));
  }, [text, shown]);

  return shown.text;
}

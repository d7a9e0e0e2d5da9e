import { useEffect, useRef, useState } from 'react';
import { clock } from '@/platform/clock';

const READING_TIME = 400;

/** On the edge of a rule every frame says something else: each text stays long enough to be read. */
export function useReadable(text: string) {
  const [shown, setShown] = useState(text);
  const shownAt = useRef(0);

  useEffect(() => {
    if (text === shown) return;
    const wait = Math.max(0, shownAt.current + READING_TIME - clock.now());
    return clock.after(wait, () => {
      shownAt.current = clock.now();
      setShown(text);
    });
  }, [text, shown]);

  return shown;
}

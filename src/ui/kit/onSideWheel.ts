import type { View } from 'react-native';
import { inBrowser } from '@/platform/browserFiles';

/** Pixels from which a movement is meant, and milliseconds after which another one begins. */
const MEANT = 30;
const PAUSE = 100;

/**
 * Hears the way of each swipe on a trackpad, once however long it runs on, and of a wheel that is
 * turned with Shift. Returns what ends it.
 */
export function onSideWheel(view: View | null, turn: (way: number) => void) {
  if (!inBrowser || !view) return;
  const element = view as unknown as HTMLElement;
  let moved = 0;
  let heardAt = 0;

  function follow(event: WheelEvent) {
    const { deltaX, deltaY, timeStamp } = event;
    if (Math.abs(deltaX) <= Math.abs(deltaY)) return;
    // It may also be the browser's way back.
    event.preventDefault();
    if (timeStamp - heardAt > PAUSE) moved = 0;
    heardAt = timeStamp;
    const isTaken = Math.abs(moved) >= MEANT;
    moved += deltaX;
    if (!isTaken && Math.abs(moved) >= MEANT) turn(Math.sign(moved));
  }

  element.addEventListener('wheel', follow, { passive: false });
  return () => element.removeEventListener('wheel', follow);
}

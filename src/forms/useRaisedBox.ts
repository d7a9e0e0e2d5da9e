import { use, useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';
import { clock } from '@/platform/clock';
import { bringIntoView, ScrollArea } from '@/ui/ScrollArea';

/** Milliseconds until the keyboard stands, and the page has made room for it. */
const KEYBOARD_RISES = 300;

/**
 * Brings a field of several lines above the keyboard. An iPhone scrolls what is around other fields,
 * but such a one scrolls itself, and the page stays as it is.
 */
export function useRaisedBox(isDue: boolean) {
  const area = use(ScrollArea);
  const box = useRef<View>(null);
  const show = useEffectEvent(() => box.current && area && bringIntoView(box.current, area));
  useEffect(() => (isDue ? clock.after(KEYBOARD_RISES, () => show()) : undefined), [isDue]);
  return box;
}

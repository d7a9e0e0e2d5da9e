import { useEffect } from 'react';
import { device } from '@/platform/device';
import { screenReader } from '@/platform/screenReader';

// Android leaves out a view that draws nothing itself, and its screen reader would never hear of it.
const LIVE = { accessibilityLiveRegion: 'polite', collapsable: false } as const;

/**
 * Props for the view that shows the text: screen readers say it as it appears or changes.
 * Android and browsers read such a view by themselves; iPhones have to be told.
 */
export function useLiveRegion(text: string | undefined) {
  useEffect(() => {
    if (text && device.os === 'ios') announceOnce(text);
  }, [text]);
  return LIVE;
}

const justSaid = new Set<string>();

/** Five fields that turn red together say "Campo obrigatório" once. */
function announceOnce(text: string) {
  if (justSaid.has(text)) return;
  justSaid.add(text);
  Promise.resolve().then(() => justSaid.delete(text));
  screenReader.announce(text);
}

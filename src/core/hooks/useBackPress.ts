import { useEffect, useEffectEvent } from 'react';
import { appEvents } from '@/platform/appEvents';
import { useInView } from './useInView';

/**
 * What the phone's back key does while this is in view, in place of going back. What came last is asked
 * first, so a dialog keeps the key from its screen, also once both come back into view.
 */
export function useBackPress(leave: () => unknown, isOn = true) {
  const isInView = useInView();
  const onBack = useEffectEvent(() => {
    if (!isInView()) return false;
    leave();
    return true;
  });
  useEffect(() => (isOn ? appEvents.onBack(() => onBack()) : undefined), [isOn]);
}

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { appEvents } from '@/platform/appEvents';

/** What the phone's back key does while this screen is in view, in place of going back. */
export function useBackPress(leave: () => unknown) {
  const onBack = useEffectEvent(() => {
    leave();
    return true;
  });
  // A new function would ask the screen for its focus again.
  useFocusEffect(useCallback(() => appEvents.onBack(() => onBack()), []));
}

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { appEvents } from '@/platform/appEvents';

/** What the phone's back key does while this screen is in view, in place of going back. */
export function useBackPress(leave: () => unknown) {
  const isFocused = useIsFocused();
  const onBack = useEffectEvent(() => {
    leave();
    return true;
  });
  useEffect(() => (isFocused ? appEvents.onBack(() => onBack()) : undefined), [isFocused]);
}

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { appEvents } from '@/platform/appEvents';

/** What the phone's back key does while this screen is in view, in place of going back. */
export const useBackPress = (leave: () => unknown) => useBackKey(useIsFocused(), leave);

/** The same for what lies over the screens. A window of the system's own takes the key itself. */
export function useBackKey(isOn: boolean, leave: () => unknown) {
  const onBack = useEffectEvent(() => {
    leave();
    return true;
  });
  useEffect(() => (isOn ? appEvents.onBack(() => onBack()) : undefined), [isOn]);
}

import { type EventArg, type NavigationAction, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useIsCovered, useIsTheirs } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { bringForward, closesPages } from '@/core/navigation/pages';

type Removal = { action: NavigationAction };

/**
 * Holds back what would close this screen while others cover it, such as the way home, which closes
 * them all; `inView` also holds back that one where none does. Its page comes forward, and `held`
 * hears of it.
 */
export function useHoldBeneath(
  holds: boolean,
  held?: (action: NavigationAction) => unknown,
  { inView = false } = {},
) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isCovered = useIsCovered();
  const isTheirs = useIsTheirs();

  const hold = useEffectEvent((event: EventArg<'beforeRemove', true, Removal>) => {
    const { action } = event.data;
    // What was entered for one contract is nothing to another, though nobody has been asked.
    const isCleared = action.type === 'RESET' || !isTheirs();
    if (!holds || isCleared || !(isCovered || inView)) return;
    if (!bringForward(navigation, key) && !closesPages(action)) return;
    event.preventDefault();
    void held?.(action);
  });
  useEffect(() => navigation.addListener('beforeRemove', (event) => hold(event)), [navigation]);
}

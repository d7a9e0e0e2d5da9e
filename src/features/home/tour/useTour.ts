import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useCanOpen, useNavigation } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { clock } from '@/platform/clock';

/**
 * Opens the guided tour for a member who hasn't seen it, and tells whether it is still to come.
 * What a notification has opened comes first: the tour waits until the member is back at the home.
 */
export function useTour() {
  const navigation = useNavigation();
  const isInView = useIsFocused();
  const hasTour = useCanOpen('Tour');
  const isPending = useAppSelector(({ homeTour }) => homeTour) && hasTour;
  // Whoever leaves it by the back key is not sent straight in again.
  const wasOpened = useRef(false);

  useEffect(() => {
    if (!isPending || !isInView || wasOpened.current) return;
    return clock.after(10, () => {
      // The navigator knows of a new screen before this one is drawn again.
      if (!navigation.isFocused()) return;
      wasOpened.current = true;
      navigation.navigate('Tour');
    });
  }, [isPending, isInView, navigation]);

  return isPending;
}

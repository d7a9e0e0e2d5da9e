import { useEffect, useEffectEvent, useState } from 'react';
import { useIsCovered } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';

/** Returns to the screen before; does nothing on the first one. */
export function useGoBack() {
  const navigation = useNavigation();
  return () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
}

/**
 * Closes a screen that has done its work: at once, or when the member comes back to it from a page
 * that was opened meanwhile.
 */
export function useClose() {
  const goBack = useEffectEvent(useGoBack());
  const isCovered = useIsCovered();
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    if (isOver && !isCovered) goBack();
  }, [isOver, isCovered]);
  return () => setOver(true);
}

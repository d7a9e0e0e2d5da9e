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
 * For a screen that has done its work: what this returns leads on from it at once, or when the member
 * comes back to it from a page that was opened meanwhile.
 */
export function useLeadOn(lead: () => void) {
  const leadNow = useEffectEvent(lead);
  const isCovered = useIsCovered();
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    if (isOver && !isCovered) leadNow();
  }, [isOver, isCovered]);
  return () => setOver(true);
}

/** The same where it leads back. */
export const useClose = () => useLeadOn(useGoBack());

import { useEffect } from 'react';
import { useNavigation } from '@/core/navigation';

/**
 * Leads back to the stack's list once what this screen shows has ended there: moved or cancelled,
 * perhaps by an answer that came late. What was opened from the screen closes with it.
 */
export function useCloseOnce(hasEnded: boolean) {
  const navigation = useNavigation();
  useEffect(() => {
    // Unlike `navigate`, it closes no page that another feature has laid over this one.
    if (hasEnded) navigation.popToTop();
  }, [hasEnded, navigation]);
}

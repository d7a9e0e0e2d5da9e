import { type NavigationAction, usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useIsCovered, useIsTheirs } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { useHoldBeneath } from './useHoldBeneath';

/**
 * Keeps its screen open, without a question, while something is on its way whose outcome must be
 * seen; the way home leads back to it. `ConfirmLeave` asks where something would be lost.
 */
export function HoldScreen({ when }: { when: boolean }) {
  const navigation = useNavigation();
  const isCovered = useIsCovered();
  const isTheirs = useIsTheirs();
  const owed = useRef<NavigationAction>(undefined);

  // The buttons of a screen above it would seem dead.
  usePreventRemove(when && !isCovered, ({ data }) => {
    // Another person's app has no place for it, once it has ended.
    if (!isTheirs()) owed.current = data.action;
  });
  useHoldBeneath(when);
  useEffect(() => {
    if (!when && owed.current) navigation.dispatch(owed.current);
  }, [when, navigation]);
  return null;
}

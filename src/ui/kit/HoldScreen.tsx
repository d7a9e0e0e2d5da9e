import { type NavigationAction, usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useIsCovered, useIsTheirs } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { removeToast } from '@/core/slices';
import { dispatch } from '@/core/store';
import { useHoldBeneath } from './useHoldBeneath';

const STILL_SENDING =
  'O envio ainda não terminou. Se quiser sair mesmo assim, volte de novo: avisaremos como terminou.';

interface HoldScreenProps {
  when: boolean;
  /**
   * How it ends is told wherever the member is. So who hears why they are held, and insists, may go:
   * on a dead line it takes minutes, and they may need their card.
   */
  mayLeave?: boolean;
}

/**
 * Keeps its screen open, without a question, while something is on its way whose outcome must be
 * seen; the way home leads back to it. `ConfirmLeave` asks where something would be lost.
 */
export function HoldScreen({ when, mayLeave = false }: HoldScreenProps) {
  const navigation = useNavigation();
  const isCovered = useIsCovered();
  const isTheirs = useIsTheirs();
  const owed = useRef<NavigationAction>(undefined);
  const [toast, setToast] = useState<string>();
  if (toast && !when) setToast(undefined);
  useEffect(() => (toast ? () => void dispatch(removeToast(toast)) : undefined), [toast]);
  const holds = when && !toast;

  const tell = () => mayLeave && setToast(say('warning', STILL_SENDING));

  // The buttons of a screen above it would seem dead.
  usePreventRemove(holds && !isCovered, ({ data }) => {
    if (isTheirs()) return void tell();
    // Another person's app has no place for it, once it has ended.
    owed.current = data.action;
  });
  useHoldBeneath(holds, tell);
  useEffect(() => {
    if (!when && owed.current) navigation.dispatch(owed.current);
  }, [when, navigation]);
  return null;
}

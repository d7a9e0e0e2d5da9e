import { type NavigationAction, usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useIsCovered, useIsTheirs } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { removeToast } from '@/core/slices';
import { dispatch } from '@/core/store';
import { useHoldBeneath } from './useHoldBeneath';

const STILL_SENDING = 'O envio ainda não terminou.';
const WAIT = `${STILL_SENDING} Aguarde um instante.`;
const INSIST = `${STILL_SENDING} Se quiser sair mesmo assim, volte de novo: avisaremos como terminou.`;

interface HoldScreenProps {
  when: boolean;
  /** Something is being sent: who wants away hears so. */
  isSending?: boolean;
  /** Who insists may go: how it ends is told wherever they are, and nothing else is lost with it. */
  mayLeave?: boolean;
}

/**
 * Keeps its screen open, without a question, while something is on its way whose outcome must be
 * seen; the way home leads back to it. `ConfirmLeave` asks where something would be lost.
 */
export function HoldScreen({ when, mayLeave = false, isSending = mayLeave }: HoldScreenProps) {
  const navigation = useNavigation();
  const isCovered = useIsCovered();
  const isTheirs = useIsTheirs();
  const owed = useRef<NavigationAction>(undefined);
  const [toast, setToast] = useState<string>();
  if (toast && !when) setToast(undefined);
  useEffect(() => (toast ? () => void dispatch(removeToast(toast)) : undefined), [toast]);
  const holds = when && !(mayLeave && toast);

  const tell = () => isSending && setToast(say('warning', mayLeave ? INSIST : WAIT));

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

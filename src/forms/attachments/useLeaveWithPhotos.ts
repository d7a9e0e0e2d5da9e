import type { NavigationAction } from '@react-navigation/native';
import { useEffect } from 'react';
import { useBackPress } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { alerts } from '@/platform/alerts';
import { useGoBack } from '@/ui/kit/useGoBack';
import { useHoldBeneath } from '@/ui/kit/useHoldBeneath';
import { BROKEN_OFF } from '../progress';

const LEAVE = 1;

const NOTHING_SENT = {
  title: 'Deseja voltar?',
  message: 'Ao voltar você perderá as fotos já cadastradas até agora.',
  confirmLabel: 'Voltar',
};

interface Leaving {
  /** Some have arrived. */
  isBrokenOff?: boolean;
  /** Lets go of photos that don't go with the screen. */
  onLeave?: () => void;
}

/**
 * Asks before photos that were not sent, nor are being sent, are left behind. Gives what the
 * header's arrow does.
 */
export function useLeaveWithPhotos(
  hasPhotos: boolean,
  { isBrokenOff = false, onLeave }: Leaving = {},
) {
  const navigation = useNavigation();
  const goBack = useGoBack();

  /** Once the member agrees, `action` goes on, such as that of a tapped notification. */
  async function leave(action?: NavigationAction) {
    if (!hasPhotos) return goBack();
    const { title, message, confirmLabel } = isBrokenOff ? BROKEN_OFF : NOTHING_SENT;
    const answer = await alerts.show({
      title,
      message,
      buttons: [
        { text: 'Cancelar', style: 'cancel' },
        { text: confirmLabel, style: 'destructive' },
      ],
    });
    if (answer !== LEAVE) return;
    onLeave?.();
    if (action) navigation.dispatch(action);
    else goBack();
  }

  const leaveBack = () => leave();

  useBackPress(leaveBack);
  // The draft that the others go with asks for itself.
  useHoldBeneath(hasPhotos && !onLeave, leave, { inView: true });
  // An iPhone's swipe from the edge would pass the question by. The stack around takes it where this
  // one doesn't.
  useEffect(() => {
    if (!hasPhotos) return;
    const letSwipe = (gestureEnabled: boolean) => {
      for (const each of [navigation, navigation.getParent()]) each?.setOptions({ gestureEnabled });
    };
    letSwipe(false);
    return () => letSwipe(true);
  }, [navigation, hasPhotos]);
  return leaveBack;
}

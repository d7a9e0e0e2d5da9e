import { useEffect } from 'react';
import { useBackPress } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { alerts } from '@/platform/alerts';
import { useGoBack } from '@/ui/kit/useGoBack';

const LEAVE = 1;

/** Asks before photos that were not sent, nor are being sent, are left behind. Gives what the header's arrow does. */
export function useLeaveWithPhotos(hasPhotos: boolean) {
  const navigation = useNavigation();
  const goBack = useGoBack();

  async function leave() {
    if (!hasPhotos) return goBack();
    const answer = await alerts.show({
      title: 'Deseja voltar?',
      message: 'Ao voltar você perderá as fotos já cadastradas até agora.',
      buttons: [
        { text: 'Cancelar', style: 'cancel' },
        { text: 'Voltar', style: 'destructive' },
      ],
    });
    if (answer === LEAVE) goBack();
  }

  useBackPress(leave);
  // An iPhone's swipe from the edge would pass the question by.
  useEffect(() => navigation.setOptions({ gestureEnabled: !hasPhotos }), [navigation, hasPhotos]);
  return leave;
}

import { useState, useSyncExternalStore } from 'react';
import { topLevelNavigationRef } from '@/core/navigation';
import { type Blame, Boundary, tellNotOpened } from '@/ui/Boundary';
import { lazyComponent } from '@/ui/lazyComponent';
import { askedPhoto, onPhotoAsked } from './takePhoto';

const CameraWindow = lazyComponent(() => import('./ModalCamera'), 'CameraWindow');

const onNavigation = (changed: () => void) => topLevelNavigationRef.addListener('state', changed);

/**
 * Draws the camera of `takePhoto`. Mounted once, at the root, so it can't learn from its own place
 * that another screen covers the one that it belongs to. Its code comes with the first photo.
 */
export function CameraHost() {
  const asked = useSyncExternalStore(onPhotoAsked, askedPhoto);
  const isInView = useSyncExternalStore(onNavigation, () => asked?.isInView() ?? false);
  const [latest, setLatest] = useState<string>();
  if (asked && asked.id !== latest) setLatest(asked.id);

  const giveUp = (blame: Blame) => {
    setLatest(undefined);
    asked?.answer();
    tellNotOpened(blame);
  };

  return (
    latest && (
      <Boundary onFail={giveUp}>
        {/* Each one begins without the photo that another form may have left unanswered. */}
        <CameraWindow
          canTurn
          isVisible={isInView}
          key={latest}
          onEnd={(photo) => asked?.answer(photo)}
        />
      </Boundary>
    )
  );
}

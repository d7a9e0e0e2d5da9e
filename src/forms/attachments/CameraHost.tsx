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
  const [wasAsked, setWasAsked] = useState(false);
  if (asked && !wasAsked) setWasAsked(true);

  const giveUp = (blame: Blame) => {
    setWasAsked(false);
    asked?.answer();
    tellNotOpened(blame);
  };

  return (
    wasAsked && (
      <Boundary onFail={giveUp}>
        <CameraWindow isVisible={isInView} onEnd={(photo) => asked?.answer(photo)} />
      </Boundary>
    )
  );
}

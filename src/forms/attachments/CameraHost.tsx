import { useState, useSyncExternalStore } from 'react';
import { type Blame, Boundary, tellNotOpened } from '@/ui/Boundary';
import { lazyComponent } from '@/ui/lazyComponent';
import { askedPhoto, onPhotoAsked } from './takePhoto';

const CameraWindow = lazyComponent(() => import('./ModalCamera'), 'CameraWindow');

/** Draws the camera of `takePhoto`. Mounted once, at the root; its code comes with the first photo. */
export function CameraHost() {
  const asked = useSyncExternalStore(onPhotoAsked, askedPhoto);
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
        <CameraWindow isVisible={asked !== undefined} onEnd={(photo) => asked?.answer(photo)} />
      </Boundary>
    )
  );
}

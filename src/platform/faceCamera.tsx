import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import type { CameraProps } from '@/platform/camera';
import { CameraPreview } from '@/platform/cameraPreview';
import type { Face } from '@/platform/face';
import { listen } from '@/platform/phone';

export type { Face };

export interface FaceCameraProps extends Pick<CameraProps, 'active' | 'ref'> {
  /** The first face of each frame, in order; nothing when there is none. */
  onFace: (face: Face | undefined) => void;
}

/** The front camera, filling its parent. `phone.emit('faceCamera.onFace', face)` takes over. */
export function FaceCamera({ active, onFace, ref }: FaceCameraProps): ReactNode {
  const played = useRef(false);
  const tell = useEffectEvent((face?: Face) => onFace(face));
  const tellReal = useEffectEvent((face?: Face) => {
    if (!played.current) onFace(face);
  });

  useEffect(() => {
    if (!active) return;
    return listen('faceCamera.onFace', (face?: Face) => {
      played.current = true;
      tell(face);
    });
  }, [active]);

  return (
    <CameraPreview
      ref={ref}
      name="faceCamera"
      facing="front"
      active={active}
      watch={(video, live) => watchFaces(video, live, tellReal)}
    />
  );
}

/** The detector is large and loads with the first face camera on screen. */
function watchFaces(
  video: HTMLVideoElement,
  live: boolean,
  onFace: (face?: Face) => void,
): () => void {
  const ending = new AbortController();
  const finder = live ? import('@/platform/faceFinder') : import('@/platform/testFace');
  finder.then(({ findFaces }) => findFaces(video, onFace, ending.signal));
  return () => ending.abort();
}

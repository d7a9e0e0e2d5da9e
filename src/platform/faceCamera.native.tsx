import { lazy, type ReactNode, Suspense } from 'react';
import type { FaceCameraProps } from '@/platform/faceCamera';

const PhoneFaceCamera = lazy(async () => ({
  default: (await import('@/platform/phoneFaceCamera.native')).PhoneFaceCamera,
}));

/** Its native part is large and loads with the first face camera on screen. */
export function FaceCamera(props: FaceCameraProps): ReactNode {
  return (
    <Suspense fallback={null}>
      <PhoneFaceCamera {...props} />
    </Suspense>
  );
}

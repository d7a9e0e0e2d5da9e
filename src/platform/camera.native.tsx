import { lazy, type ReactNode, Suspense } from 'react';
import type { CameraProps } from '@/platform/camera';

const PhoneCamera = lazy(async () => ({
  default: (await import('@/platform/phoneCamera.native')).PhoneCamera,
}));

/** The camera's native part is large and loads with the first camera on screen. */
export function Camera(props: CameraProps): ReactNode {
  return (
    <Suspense fallback={null}>
      <PhoneCamera {...props} />
    </Suspense>
  );
}

import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import {
  type CameraRef,
  CommonResolutions,
  getCameraDevice,
  useCameraDevice,
  usePhotoOutput,
  VisionCamera,
} from 'react-native-vision-camera';
import type { CameraProps } from '@/platform/camera';
import { fromPhone } from '@/platform/phoneError';
import { uprightCopy } from '@/platform/uprightCopy.native';

/** The camera of one side, its shots, and the handle that screens hold. */
export function usePhoneCamera({ facing, active, onMissing, ref }: Omit<CameraProps, 'onCode'>) {
  const device = useCameraDevice(facing);
  const camera = useRef<CameraRef>(null);
  const shots = usePhotoOutput({
    targetResolution: CommonResolutions.FHD_4_3,
    containerFormat: 'jpeg',
  });

  const tellMissing = useEffectEvent(() => onMissing?.());
  useEffect(() => {
    VisionCamera.createDeviceFactory().then((cameras) => {
      if (!getCameraDevice(cameras, facing)) tellMissing();
    }, tellMissing);
  }, [facing]);

  useImperativeHandle(ref, () => ({
    take: ({ silent = false } = {}) =>
      fromPhone(async () => {
        if (!active || !device) return undefined;
        const { filePath } = await shots.capturePhotoToFile({ enableShutterSound: !silent }, {});
        return uprightCopy(`file://${filePath}`, { size: Number.MAX_SAFE_INTEGER, quality: 0.9 });
      }),
    focus: (x, y) => fromPhone(async () => camera.current?.focusTo({ x, y })),
  }));

  return { device, camera, shots };
}

import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useSyncExternalStore,
} from 'react';
import {
  type CameraRef,
  CommonResolutions,
  getCameraDevice,
  useCameraDevice,
  usePhotoOutput,
  VisionCamera,
} from 'react-native-vision-camera';
import { appEvents } from '@/platform/appEvents';
import type { CameraProps } from '@/platform/camera';
import { device as phone } from '@/platform/device';
import { fromPhone } from '@/platform/phoneError';
import { uprightCopy } from '@/platform/uprightCopy.native';

/** Behind other apps an iPhone stops the camera itself; on Android it would go on watching. */
const isToRest = () => phone.os === 'android' && appEvents.state() === 'background';

/** The camera of one side, its shots, and the handle that screens hold. */
export function usePhoneCamera({ facing, active, onMissing, ref }: Omit<CameraProps, 'onCode'>) {
  const device = useCameraDevice(facing);
  const camera = useRef<CameraRef>(null);
  /** Which of the phone's cameras runs; for a moment after a turn it is still the other one. */
  const running = useRef<typeof device>(undefined);
  const isActive = !useSyncExternalStore(appEvents.onState, isToRest) && active;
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
        if (!isActive || !device) return undefined;
        // A shot before it runs only fails on Android, but ends the app on an iPhone.
        if (phone.os === 'ios' && running.current !== device) return undefined;
        const { filePath } = await shots.capturePhotoToFile({ enableShutterSound: !silent }, {});
        return uprightCopy(`file://${filePath}`, { size: Number.MAX_SAFE_INTEGER, quality: 0.9 });
      }),
    focus: (x, y) => fromPhone(async () => camera.current?.focusTo({ x, y })),
  }));

  const events = {
    onStarted() {
      running.current = device;
    },
    onConfigured() {
      if (running.current) running.current = device;
    },
    onStopped() {
      running.current = undefined;
    },
  };

  return { device, isActive, camera, shots, events };
}

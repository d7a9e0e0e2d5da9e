import { act, renderHook } from '@testing-library/react-native';
import { createRef } from 'react';
import type { CameraHandle } from '@/platform/camera';
import { images } from '@/platform/images';
import { phone } from '@/platform/phone';
import { usePhoneCamera } from './usePhoneCamera.native';

jest.mock('react-native-vision-camera', () => ({
  CommonResolutions: {},
  VisionCamera: { createDeviceFactory: async () => ({}) },
  getCameraDevice: () => ({}),
  useCameraDevice: (facing: string) => facing,
  usePhotoOutput: () => ({ capturePhotoToFile: async () => ({ filePath: '/cache/face.jpg' }) }),
}));

test('an iPhone takes no photo before its camera runs, nor while that turns', async () => {
  phone.os = 'ios';
  const photo = { uri: 'copy', name: 'copy.jpg', type: 'image/jpeg' as const, width: 1, height: 1 };
  jest.spyOn(images, 'resize').mockResolvedValue(photo);
  const ref = createRef<CameraHandle>();
  const { result, rerender } = renderHook(
    (facing: 'front' | 'back') => usePhoneCamera({ facing, active: true, ref }),
    { initialProps: 'front' },
  );
  const take = () => ref.current?.take();

  result.current.events.onConfigured();
  expect(await take()).toBeUndefined();
  result.current.events.onStarted();
  expect(await take()).toEqual(photo);

  rerender('back');
  expect(await take()).toBeUndefined();
  result.current.events.onConfigured();
  expect(await take()).toEqual(photo);

  result.current.events.onStopped();
  expect(await take()).toBeUndefined();
});

test.each([
  ['an Android’s camera rests', 'android', [true, false, true]],
  ['an iPhone’s camera is stopped by the system', 'ios', [true, true, true]],
] as const)('behind other apps %s', (_, os, expected) => {
  phone.os = os;
  const { result } = renderHook(() => usePhoneCamera({ facing: 'front', active: true }));
  const actives = (['inactive', 'background', 'active'] as const).map((state) => {
    act(() => phone.emit('appEvents.onState', state));
    return result.current.isActive;
  });
  expect(actives).toEqual(expected);
});

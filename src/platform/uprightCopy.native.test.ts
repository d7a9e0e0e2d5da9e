import { renderHook } from '@testing-library/react-native';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { createRef } from 'react';
import type { CameraHandle } from '@/platform/camera';
import { files } from '@/platform/files';
import { images } from '@/platform/images';
import { pickers } from './pickers.native';
import { usePhoneCamera } from './usePhoneCamera.native';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock('react-native-vision-camera', () => ({
  CommonResolutions: {},
  VisionCamera: { createDeviceFactory: async () => ({}) },
  getCameraDevice: () => ({}),
  useCameraDevice: () => ({}),
  usePhotoOutput: () => ({ capturePhotoToFile: async () => ({ filePath: '/cache/face.jpg' }) }),
}));

const copy = { uri: 'copy', name: 'copy.jpg', type: 'image/jpeg' as const, width: 1, height: 1 };

async function take() {
  const ref = createRef<CameraHandle>();
  renderHook(() => usePhoneCamera({ facing: 'front', active: true, ref }));
  return ref.current?.take();
}

async function choose(uri: string) {
  const assets = [{ uri, width: 1, height: 1 }];
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets });
  return pickers.choosePhoto();
}

test('a photo goes once its upright copy is there, but never one of the member’s own', async () => {
  jest.spyOn(files, 'size').mockResolvedValue(1);
  const removed = jest.spyOn(files, 'remove').mockRejectedValue(new Error('gone'));
  const resized = jest.spyOn(images, 'resize').mockImplementation(async () => {
    expect(removed).not.toHaveBeenCalled();
    return copy;
  });

  expect(await take()).toEqual(copy);
  expect(removed.mock.calls).toEqual([['file:///cache/face.jpg']]);
  removed.mockClear();
  expect(await choose('file:///cache/exam.jpg')).toMatchObject({ uri: 'copy' });
  expect(removed.mock.calls).toEqual([['file:///cache/exam.jpg']]);
  removed.mockClear();
  expect(await choose('content://media/1')).toMatchObject({ uri: 'copy' });
  expect(removed).not.toHaveBeenCalled();

  resized.mockRejectedValue(new Error('full'));
  await expect(take()).rejects.toThrow('full');
  expect(removed).toHaveBeenCalled();
});

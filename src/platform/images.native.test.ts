import { ImageManipulator } from 'expo-image-manipulator';
import type { Size } from '@/platform/pictures';
import { images } from './images.native';

jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: { manipulate: jest.fn() },
}));

test('a photo is turned, and so copied, only where it lies on its side', async () => {
  const turned: number[] = [];
  const contextOf = (width: number, height: number) => ({
    rotate(degrees: number) {
      turned.push(degrees);
      return contextOf(height, width);
    },
    resize: (size: { width: number; height: number }) => contextOf(size.width, size.height),
    renderAsync: async () => ({
      width,
      height,
      saveAsync: async () => ({ uri: 'file:///1.jpg', width, height }),
    }),
  });
  jest.mocked(ImageManipulator.manipulate).mockImplementation((photo) => {
    const size =
      typeof photo === 'string' ? { width: 8000, height: 6000 } : (photo as unknown as Size);
    return contextOf(size.width, size.height) as never;
  });

  const how = { size: 1000, quality: 1 };
  expect(await images.resize('file:///a.png', how)).toMatchObject({ width: 1000, height: 750 });
  expect(turned).toEqual([]);
  const upright = await images.resize('file:///a.png', { ...how, rotation: 90 });
  expect([turned, upright.width]).toEqual([[90], 750]);
});

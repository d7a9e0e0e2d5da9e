import { ImageManipulator } from 'expo-image-manipulator';
import type { Size } from '@/platform/pictures';
import { images } from './images.native';

jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: { manipulate: jest.fn() },
}));

test('a photo is copied for turning only where it lies on its side, and nothing of it is held', async () => {
  const turned: number[] = [];
  let held = 0;
  const hold = () => {
    held += 1;
    return {
      release() {
        held -= 1;
      },
    };
  };
  jest.mocked(ImageManipulator.manipulate).mockImplementation((source) => {
    let size =
      typeof source === 'string' ? { width: 8000, height: 6000 } : (source as never as Size);
    const drawing = {
      ...hold(),
      rotate(degrees: number) {
        turned.push(degrees);
        size = { width: size.height, height: size.width };
        return drawing;
      },
      resize(target: Size) {
        size = target;
        return drawing;
      },
      renderAsync: async () => ({
        ...hold(),
        ...size,
        saveAsync: async () => ({ uri: 'file:///1.jpg', ...size }),
      }),
    };
    return drawing as never;
  });

  const how = { size: 1000, quality: 1 };
  expect(await images.resize('file:///a.png', how)).toMatchObject({ width: 1000, height: 750 });
  expect([turned, held]).toEqual([[], 0]);
  const upright = await images.resize('file:///a.png', { ...how, rotation: 90 });
  expect([turned, held, upright.width]).toEqual([[90], 0, 750]);
});

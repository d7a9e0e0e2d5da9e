import { ImageManipulator, type ImageRef, SaveFormat } from 'expo-image-manipulator';
import { withExtension } from '@/platform/fileNames';
import type { Images, Picture } from '@/platform/images';
import { fromPhone } from '@/platform/phoneError';
import { fitInto } from '@/platform/pictures';

type Source = Parameters<typeof ImageManipulator.manipulate>[0];
type Drawing = ReturnType<typeof ImageManipulator.manipulate>;

/** What it draws on is let go at once: the next photo may come before the collector. */
async function draw(source: Source, change: (drawing: Drawing) => Drawing): Promise<ImageRef> {
  const drawing = ImageManipulator.manipulate(source);
  try {
    return await change(drawing).renderAsync();
  } finally {
    drawing.release();
    if (typeof source !== 'string') source.release();
  }
}

async function save(image: ImageRef, uri: string, quality: number): Promise<Picture> {
  const saved = await image.saveAsync({ compress: quality, format: SaveFormat.JPEG });
  image.release();
  const name = withExtension(decodeURIComponent(uri.split('/').at(-1) || 'foto'), 'jpg');
  const { width, height } = saved;
  return { uri: saved.uri, name, type: 'image/jpeg', width, height };
}

/** Milliseconds for one of 50 megapixels on a slow phone. */
const LARGE_PHOTO = 60_000;

export const images: Images = {
  resize: (uri, { size, quality, rotation = 0 }) =>
    fromPhone(async () => {
      // Turning copies a photo, also by nothing: 200 MB where it has 50 megapixels.
      const upright = await draw(uri, (photo) => (rotation ? photo.rotate(rotation) : photo));
      const target = fitInto(upright, size);
      return save(await draw(upright, (photo) => photo.resize(target)), uri, quality);
    }, LARGE_PHOTO),
  crop: (uri, { x, y, width, height }, quality = 0.9) =>
    fromPhone(async () => {
      const rectangle = { originX: x, originY: y, width, height };
      return save(await draw(uri, (photo) => photo.crop(rectangle)), uri, quality);
    }),
};

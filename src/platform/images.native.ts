import { ImageManipulator, type ImageRef, SaveFormat } from 'expo-image-manipulator';
import { withExtension } from '@/platform/fileNames';
import type { Images, Picture } from '@/platform/images';
import { fromPhone } from '@/platform/phoneError';
import { fitInto } from '@/platform/pictures';

async function save(image: ImageRef, uri: string, quality: number): Promise<Picture> {
  const saved = await image.saveAsync({ compress: quality, format: SaveFormat.JPEG });
  const name = withExtension(decodeURIComponent(uri.split('/').at(-1) || 'foto'), 'jpg');
  const { width, height } = saved;
  return { uri: saved.uri, name, type: 'image/jpeg', width, height };
}

export const images: Images = {
  resize: (uri, { size, quality, rotation = 0 }) =>
    fromPhone(async () => {
      const photo = ImageManipulator.manipulate(uri);
      // Turning copies it, also by nothing: 200 MB where it has 50 megapixels.
      const upright = await (rotation ? photo.rotate(rotation) : photo).renderAsync();
      const target = fitInto(upright, size);
      const fitted = await ImageManipulator.manipulate(upright).resize(target).renderAsync();
      return save(fitted, uri, quality);
    }),
  crop: (uri, { x, y, width, height }, quality = 0.9) =>
    fromPhone(async () => {
      const rectangle = { originX: x, originY: y, width, height };
      const cropped = await ImageManipulator.manipulate(uri).crop(rectangle).renderAsync();
      return save(cropped, uri, quality);
    }),
};

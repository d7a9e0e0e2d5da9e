import { addressFor, contentAt, inBrowser, nameAt } from '@/platform/browserFiles';
import { paintPicture } from '@/platform/browserPictures';
import { withExtension } from '@/platform/fileNames';
import { phoneAnswers } from '@/platform/phone';
import { fitInto, type Picture, type Size } from '@/platform/pictures';

export type { Picture };

export interface Rectangle {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface Images {
  /** Fits the picture into a square, after turning it clockwise by quarters. Never enlarges. */
  resize(uri: string, how: { size: number; quality: number; rotation?: number }): Promise<Picture>;
  crop(uri: string, rectangle: Rectangle, quality?: number): Promise<Picture>;
}

/** Upright, whatever way the camera was held. */
const load = async (uri: string) => createImageBitmap(await contentAt(uri));

const turned = ({ width, height }: Size, rotation: number): Size =>
  rotation % 180 ? { width: height, height: width } : { width, height };

/** Component tests cannot draw: there the contents stay as they are. */
async function relabel(uri: string, size: Size): Promise<Picture> {
  const name = withExtension(nameAt(uri), 'jpg');
  return { uri: addressFor(await contentAt(uri), name), name, type: 'image/jpeg', ...size };
}

export const images: Images = phoneAnswers<Images>('images', {
  async resize(uri, { size, quality, rotation = 0 }) {
    if (!inBrowser) return relabel(uri, { width: size, height: size });
    const source = await load(uri);
    const target = fitInto(turned(source, rotation), size);
    const drawn = turned(target, rotation);
    const paint = (context: CanvasRenderingContext2D) => {
      context.imageSmoothingQuality = 'high';
      context.translate(target.width / 2, target.height / 2);
      context.rotate((rotation * Math.PI) / 180);
      context.drawImage(source, -drawn.width / 2, -drawn.height / 2, drawn.width, drawn.height);
      // A photo of 12 million points holds 48 MB, and the next one may come before the collector.
      source.close();
    };
    return paintPicture(nameAt(uri), target, paint, quality);
  },

  async crop(uri, { x, y, width, height }, quality) {
    if (!inBrowser) return relabel(uri, { width, height });
    const source = await load(uri);
    const paint = (context: CanvasRenderingContext2D) => context.drawImage(source, -x, -y);
    return paintPicture(nameAt(uri), { width, height }, paint, quality);
  },
});

import { addressFor, inBrowser } from '@/platform/browserFiles';
import { withExtension } from '@/platform/fileNames';
import type { Picture, Size } from '@/platform/pictures';

export type Paint = (context: CanvasRenderingContext2D) => void;

/** How every JPEG begins. */
const JPEG = new Uint8Array([0xff, 0xd8, 0xff]);

/** A new JPEG of this size. Component tests, which cannot draw, get no more than its beginning. */
export async function paintPicture(
  name: string,
  size: Size,
  paint: Paint,
  quality = 0.9,
): Promise<Picture> {
  const jpegName = withExtension(name || 'foto', 'jpg');
  const content = inBrowser ? await jpeg(size, paint, quality) : new Blob([JPEG]);
  return { uri: addressFor(content, jpegName), name: jpegName, type: 'image/jpeg', ...size };
}

async function jpeg({ width, height }: Size, paint: Paint, quality: number): Promise<Blob> {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('No canvas');
  // JPEG knows no transparency; what shone through would turn black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, width, height);
  paint(context);
  return new Promise((resolve, reject) => {
    const finish = (blob: Blob | null) => (blob ? resolve(blob) : reject(new Error('No picture')));
    canvas.toBlob(finish, 'image/jpeg', quality);
  });
}

/** What a phone without a camera photographs. */
export function paintTestPhoto(): Promise<Picture> {
  const size = { width: 900, height: 1200 };
  return paintPicture('foto.jpg', size, (context) => {
    context.fillStyle = '#dfe8ea';
    context.fillRect(0, 0, size.width, size.height);
    context.fillStyle = '#37474f';
    context.font = '64px sans-serif';
    context.textAlign = 'center';
    context.fillText('Foto de teste', size.width / 2, size.height / 2);
  });
}

import { files } from '@/platform/files';
import { images } from '@/platform/images';

/**
 * Cameras only note how they were held; this turns the picture itself. The photo that it is made of
 * goes then, for nobody else knows of it. A picker may name one of the member's own: that one stays.
 */
export async function uprightCopy(photo: string, how: { size: number; quality: number }) {
  try {
    return await images.resize(photo, how);
  } finally {
    if (photo.startsWith('file:')) files.remove(photo).catch(() => {});
  }
}

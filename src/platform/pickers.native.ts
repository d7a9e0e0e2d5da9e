import { getDocumentAsync } from 'expo-document-picker';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { clock } from '@/platform/clock';
import { device } from '@/platform/device';
import { KIND_TYPES, typeOf, withExtension } from '@/platform/fileNames';
import { files } from '@/platform/files';
import { fromMember, PhoneError } from '@/platform/phoneError';
import type { Picked, Pickers } from '@/platform/pickers';
import { uprightCopy } from '@/platform/uprightCopy.native';

interface Answer<File> {
  assets?: File[] | null;
}

interface Photo {
  uri: string;
  fileName?: string | null;
}

/**
 * An iPhone's picker answers before it has slid away. A dialog that closes beneath it meanwhile
 * would lie over the app for good, unseen.
 */
const slidAway = () => (device.os === 'ios' ? clock.sleep(600) : undefined);

function pick<File>(launch: () => Promise<Answer<File>>, read: (file: File) => Promise<Picked>) {
  return fromMember(async () => {
    const answer = launch();
    const gone = answer.then(slidAway, slidAway);
    try {
      const file = (await answer.catch(refuse)).assets?.[0];
      return file && (await read(file));
    } finally {
      await gone;
    }
  });
}

function refuse(error: { code?: string }): never {
  throw error.code?.includes('PERMISSION') ? new PhoneError('denied') : error;
}

async function readPhoto({ uri: original, fileName }: Photo, side = 1000): Promise<Picked> {
  const { uri, type } = await uprightCopy(original, { size: side, quality: 0.9 });
  const name = fileName ? withExtension(fileName, 'jpg') : undefined;
  return { uri, name, type, size: await files.size(uri) };
}

/**
 * Android begins the app's window anew for another font size or language, and from then on the
 * gallery doesn't open. The phone's files do, and have the same photos.
 */
async function openGallery(): Promise<Answer<Photo>> {
  try {
    return await launchImageLibraryAsync({ mediaTypes: 'images' });
  } catch (error) {
    if (!String(error).includes('ActivityResultLauncher')) throw error;
    const { assets } = await getDocumentAsync({ type: KIND_TYPES.image });
    return { assets: assets?.map(({ uri, name }) => ({ uri, fileName: name })) };
  }
}

/** The back end takes no such picture, which may be a photo that an iPhone has put among its files. */
const OTHER_PICTURE = /^image\/(?!jpe?g$|png$)/;

/** A photo that may be a scanned page stays legible at this. */
const PAGE = 2000;

/**
 * More bytes than this never arrive on a thin line. Only a camera makes so many: a long screenshot has
 * fewer, and would be illegible once it is small.
 */
const LARGE = 8_000_000;

export const pickers: Pickers = {
  takePhoto: () => pick<Photo>(() => launchCameraAsync({ mediaTypes: 'images' }), readPhoto),
  choosePhoto: () => pick(openGallery, readPhoto),
  chooseFile: (kinds) =>
    pick(
      () => getDocumentAsync({ type: kinds.map((kind) => KIND_TYPES[kind]) }),
      async ({ uri, name, mimeType, size: told }) => {
        const type = mimeType ?? typeOf(name);
        const size = told ?? (await files.size(uri));
        const isLargePhoto = /^image\/jpe?g$/.test(type) && size > LARGE;
        if (isLargePhoto || OTHER_PICTURE.test(type))
          return readPhoto({ uri, fileName: name }, PAGE);
        return { uri, name, type, size };
      },
    ),
};

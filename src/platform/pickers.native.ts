import { getDocumentAsync } from 'expo-document-picker';
import {
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker';
import { KIND_TYPES, typeOf, withExtension } from '@/platform/fileNames';
import { files } from '@/platform/files';
import { fromMember, PhoneError } from '@/platform/phoneError';
import type { Picked, Pickers } from '@/platform/pickers';
import { uprightCopy } from '@/platform/uprightCopy.native';

function pickPhoto(launch: () => Promise<ImagePickerResult>): Promise<Picked | undefined> {
  return fromMember(async () => {
    const photo = (await launch().catch(refuse)).assets?.[0];
    if (!photo) return undefined;
    const { uri, type } = await uprightCopy(photo.uri, { size: 1000, quality: 0.9 });
    const name = photo.fileName ? withExtension(photo.fileName, 'jpg') : undefined;
    return { uri, name, type, size: await files.size(uri) };
  });
}

function refuse(error: { code?: string }): never {
  throw error.code?.includes('PERMISSION') ? new PhoneError('denied') : error;
}

export const pickers: Pickers = {
  takePhoto: () => pickPhoto(() => launchCameraAsync({ mediaTypes: 'images' })),
  choosePhoto: () => pickPhoto(() => launchImageLibraryAsync({ mediaTypes: 'images' })),
  chooseFile: (kinds) =>
    fromMember(async () => {
      const result = await getDocumentAsync({ type: kinds.map((kind) => KIND_TYPES[kind]) });
      const file = result.assets?.[0];
      if (!file) return undefined;
      const { uri, name, mimeType, size } = file;
      return { uri, name, type: mimeType ?? typeOf(name), size: size ?? (await files.size(uri)) };
    }),
};

import { addressFor, contentAt, inBrowser } from '@/platform/browserFiles';
import { paintTestPhoto } from '@/platform/browserPictures';
import { KIND_TYPES, typeOf } from '@/platform/fileNames';
import { images } from '@/platform/images';
import { ask, settings } from '@/platform/phone';
import { fromMember, PhoneError } from '@/platform/phoneError';

export interface Picked {
  uri: string;
  name?: string;
  type: string;
  size: number;
}

export type FileKind = keyof typeof KIND_TYPES;

/** One file a pick; nothing when the member thinks better of it. */
export interface Pickers {
  /** Photos come as upright JPEGs within 1000 × 1000. */
  takePhoto(): Promise<Picked | undefined>;
  choosePhoto(): Promise<Picked | undefined>;
  chooseFile(kinds: FileKind[]): Promise<Picked | undefined>;
}

function chooseInBrowser(accept: string, capture?: 'environment'): Promise<File | undefined> {
  return new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    if (capture) input.capture = capture;
    input.onchange = () => resolve(input.files?.[0]);
    input.oncancel = () => resolve(undefined);
    input.click();
  });
}

const picked = (file: File): Picked => ({
  uri: addressFor(file, file.name),
  name: file.name,
  type: file.type || typeOf(file.name),
  size: file.size,
});

async function photo(file: File): Promise<Picked> {
  const { uri, name, type } = await images.resize(picked(file).uri, { size: 1000, quality: 0.9 });
  return { uri, name, type, size: (await contentAt(uri)).size };
}

/** A script may hand over a file, which then goes the way of a real one, or the finished answer. */
function pick(
  call: string,
  args: unknown[],
  choose: () => Promise<File | Picked | undefined>,
  finish: (file: File) => Picked | Promise<Picked>,
): Promise<Picked | undefined> {
  return fromMember(async () => {
    const chosen = await ask(call, args, choose);
    return chosen instanceof File ? finish(chosen) : chosen;
  });
}

async function takeInBrowser() {
  const allowed = settings().permissions.camera ?? 'granted';
  if (allowed !== 'granted') throw new PhoneError('denied');
  return inBrowser ? chooseInBrowser('image/*', 'environment') : testPhoto();
}

const testPhoto = async (): Promise<Picked> => ({ ...(await paintTestPhoto()), size: 1000 });

const testDocument = async () => new File(['%PDF-1.4'], 'exame.pdf', { type: 'application/pdf' });

export const pickers: Pickers = {
  takePhoto: () => pick('pickers.takePhoto', [], takeInBrowser, photo),
  choosePhoto: () =>
    pick(
      'pickers.choosePhoto',
      [],
      () => (inBrowser ? chooseInBrowser('image/*') : testPhoto()),
      photo,
    ),
  chooseFile: (kinds) => {
    const accept = kinds.map((kind) => KIND_TYPES[kind]).join();
    const choose = () => (inBrowser ? chooseInBrowser(accept) : testDocument());
    return pick('pickers.chooseFile', [kinds], choose, picked);
  },
};

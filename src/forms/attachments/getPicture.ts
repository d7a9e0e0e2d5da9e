import { generateUniqueKey } from '@/core/util/uniqueKey';
import { alerts } from '@/platform/alerts';
import { device } from '@/platform/device';
import { files } from '@/platform/files';
import { permissions } from '@/platform/permissions';
import { type FileKind, type Picked, pickers } from '@/platform/pickers';
import { takePhoto } from './takePhoto';

/** "photo": taken or chosen; "all": a document too. */
export type PickerKind = 'photo' | 'all';

const SOURCES = [
  { choice: 'TIRAR_FOTO', label: 'Tirar foto' },
  { choice: 'SELECIONAR_IMAGEM', label: 'Escolher foto da galeria' },
  { choice: 'SELECIONAR_ARQUIVO', label: 'Anexar arquivo' },
] as const;

export type Choice = (typeof SOURCES)[number]['choice'];

/** What the member reads where a picker, or what follows it, fails. */
export const NOT_ATTACHED = 'Não foi possível anexar o arquivo, tente novamente';

export type PickedFile = Picked & { name: string };

/** Asks where the file is to come from; nothing when the member thinks better of it. */
export async function selectType(kind: PickerKind = 'photo'): Promise<Choice | undefined> {
  const offered = SOURCES.filter(({ choice }) => kind === 'all' || choice !== 'SELECIONAR_ARQUIVO');
  const cancel = offered.length;
  const chosen = await alerts.choose({
    title: 'Selecione uma opção',
    options: [...offered.map(({ label }) => label), 'Cancelar'],
    cancel,
    destructive: cancel,
  });
  return chosen === undefined ? undefined : offered[chosen]?.choice;
}

const isCameraRefused = async () =>
  ['denied', 'blocked'].includes(await permissions.request('camera'));

/**
 * Android ends an app behind the phone's camera when memory is short, and the half-filled form with
 * it. An iPhone's doesn't open once it is refused; the app's own says so, and leads to the settings.
 */
const takesInApp = async () => device.os === 'android' || isCameraRefused();

export async function launchImagePicker(source: 'camera' | 'gallery') {
  if (source === 'gallery') {
    await permissions.request('photos');
    return named(await pickers.choosePhoto());
  }
  if (!(await takesInApp())) return named(await pickers.takePhoto());
  const photo = await takePhoto();
  return photo && { ...photo, size: await files.size(photo.uri) };
}

/** Offers pictures and PDFs, and the kinds given. */
export async function getFile(extraKinds: FileKind[] = []) {
  await permissions.request('photos');
  return named(await pickers.chooseFile(['image', 'pdf', ...extraKinds]));
}

const EXTRA_KINDS: Partial<Record<string, FileKind>> = { mp4: 'video', mp3: 'audio' };

/**
 * Gets a photo or file from the member: asks for its source unless that was chosen before. Resolves
 * to nothing when cancelled; rejects when the phone's picker fails.
 */
export async function getPicture(
  kind: PickerKind = 'photo',
  chosen?: Choice,
  extraTypes: string[] = [],
): Promise<PickedFile | undefined> {
  switch (chosen ?? (await selectType(kind))) {
    case 'TIRAR_FOTO':
      return launchImagePicker('camera');
    case 'SELECIONAR_IMAGEM':
      return launchImagePicker('gallery');
    case 'SELECIONAR_ARQUIVO':
      if (kind !== 'all') return undefined;
      return getFile(extraTypes.flatMap((name) => EXTRA_KINDS[name] ?? []));
  }
}

/** Some photos come without a name, some documents without an extension. Uploads go by both. */
function named(file: Picked | undefined): PickedFile | undefined {
  if (!file) return undefined;
  const extension = file.type.split('/')[1] || 'png';
  const name = file.name || `${device.os}-img-${generateUniqueKey()}`;
  return { ...file, name: /\.[a-z]\w*$/i.test(name) ? name : `${name}.${extension}` };
}

import { download, failure, type Outcome, success } from '@/core/http';
import { endingFor, safeName, typeOf } from '@/platform/fileNames';
import { files } from '@/platform/files';
import { isWeb } from '@/platform/schemes';
import { share } from '@/platform/share';
import { type MensagemData, mediaTypeOf } from './records';

const RASTER = /^image\/(png|jpe?g|gif|webp|bmp|hei[cf])\b/i;
/** Anything else could run something when it is opened, and is only saved. */
const SHOWN = /^(application\/pdf|image\/|audio\/|video\/)/;

const FAILED = 'Não foi possível abrir o arquivo, tente novamente';

/** Where the picture of an item is; nothing when it has none that can be drawn. */
export function pictureOf(item: MensagemData) {
  const { file } = item;
  if (!file || !RASTER.test(mediaTypeOf(item))) return undefined;
  return isWeb(file) || /^data:image\//i.test(file) ? file : undefined;
}

/** A name from the other side says where a file would land and what would open it. */
function nameOf(item: MensagemData) {
  if (item.fileName) return safeName(item.fileName);
  const ending = endingFor(mediaTypeOf(item));
  const name = safeName(`${item.timestamp || 'arquivo'}`);
  return ending ? `${name}.${ending}` : name;
}

/** Fetches or unpacks a file of the conversation, and shows it in the phone's viewer. */
export async function openAttachment(item: MensagemData): Promise<Outcome> {
  const { file } = item;
  if (!file) return success(undefined);
  const name = nameOf(item);
  const type = typeOf(name);
  try {
    const uri = isWeb(file)
      ? await download(file, 'temporary', name)
      : await files.write('temporary', name, { base64: file.slice(file.indexOf(',') + 1) });
    if (!uri) return failure(FAILED);
    if (SHOWN.test(type)) await files.open(uri);
    else await share.open({ title: name, file: { uri, name, type } });
    return success(undefined);
  } catch {
    return failure(FAILED);
  }
}

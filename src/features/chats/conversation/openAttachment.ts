import { download, failure, orFailure, success, tell } from '@/core/http';
import { openFile } from '@/core/util/open';
import { endingFor, safeName, typeOf } from '@/platform/fileNames';
import { files } from '@/platform/files';
import { isWeb } from '@/platform/schemes';
import { type Shared, share } from '@/platform/share';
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

/** Fetches or unpacks a file of the conversation. */
export async function fetchAttachment(item: MensagemData) {
  const { file } = item;
  if (!file) return success(undefined);
  const name = nameOf(item);
  const stored = isWeb(file)
    ? download(file, 'temporary', name)
    : files.write('temporary', name, { base64: file.slice(file.indexOf(',') + 1) });
  return stored.then(
    (uri) => (uri ? success({ uri, name, type: typeOf(name) }) : failure(FAILED)),
    orFailure(FAILED),
  );
}

/** Shows it in the phone's viewer. */
export function showAttachment(file: Shared['file']) {
  if (!file) return;
  if (SHOWN.test(file.type)) openFile(file.uri, FAILED);
  else share.open({ title: file.name, file }).catch(() => tell(failure(FAILED)));
}

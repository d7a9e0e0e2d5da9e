import { failure, type Outcome, success } from '@/core/http';
import { getExtensaoArquivo } from '@/core/util/files';
import { NOT_ATTACHED, type PickedFile } from '@/forms/attachments/getPicture';
import { clock } from '@/platform/clock';
import { files } from '@/platform/files';
import { compressVideo } from '@/platform/media';

const videoExtensions = 'mp4 mkv avi mov flv wmv webm mpeg mpg'.split(' ');

const MB = 1024 * 1024;
const REPORT_EVERY = 300;
const REPORT_STAYS = 400;

interface AttachmentRules {
  maxFileMb: number;
  /** Endings that may be sent; without it all may. */
  allowed?: string[];
  /** Hears how far a video is, in percent, and nothing when it is ready. */
  onProgress?: (percentage?: number) => void;
}

/** The same kind of file, however its ending is written. */
const kindOf = (extension: string) => extension.toLowerCase().replace(/^jpeg$/, 'jpg');

/** What is sent of a picked file: a data URL. A video is made smaller before it is measured. */
export async function readAttachment(
  picked: PickedFile,
  { maxFileMb, allowed, onProgress }: AttachmentRules,
): Promise<Outcome<string>> {
  const extension = getExtensaoArquivo(picked.name) ?? '';
  const ownCopies: string[] = [];
  let { uri, size } = picked;
  try {
    if (videoExtensions.includes(kindOf(extension))) {
      const name = `tempVideo-${Math.floor(clock.now() / 1000)}.mp4`;
      const copy = await files.copy(uri, 'temporary', name).catch(() => undefined);
      if (!copy) return failure('Error copiando arquivo');
      ownCopies.push(copy);
      uri = await compressed(copy, onProgress);
      ownCopies.push(uri);
      size = await files.size(uri);
    }
    if (size > maxFileMb * MB) return failure(`O anexo deve ter no máximo ${maxFileMb}MB`);
    if (allowed && !allowed.map(kindOf).includes(kindOf(extension))) {
      return failure(`Formato do anexo (${extension}) inválido`);
    }
    const content = await files.readBase64(uri);
    if (!content) return failure('O arquivo está vazio');
    return success(`data:${picked.type};base64,${content}`);
  } catch {
    return failure(NOT_ATTACHED);
  } finally {
    for (const copy of new Set(ownCopies)) files.remove(copy).catch(() => {});
  }
}

async function compressed(uri: string, onProgress: AttachmentRules['onProgress'] = () => {}) {
  let latest = 0;
  let stopWaiting: (() => void) | undefined;
  const report = () => {
    const told = latest;
    onProgress(told);
    stopWaiting = clock.after(REPORT_EVERY, () => {
      stopWaiting = undefined;
      if (latest !== told) report();
    });
  };
  try {
    return await compressVideo(uri, (fraction) => {
      latest = Math.round(fraction * 100);
      if (!stopWaiting) report();
    });
  } finally {
    clock.after(REPORT_STAYS, () => {
      stopWaiting?.();
      onProgress();
    });
  }
}

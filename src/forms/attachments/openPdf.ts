import { download, failure, type Outcome, success } from '@/core/http';
import { safeName } from '@/platform/fileNames';
import { files } from '@/platform/files';
import { isWeb } from '@/platform/schemes';
import type { ArquivoAnexo } from './arquivoAnexo';

export const isPdf = ({ uri, type = '' }: ArquivoAnexo) => /\.pdf/i.test(uri) || /pdf/i.test(type);

/** The name that the back end's addresses give a file. */
export function nameInAddress(uri: string) {
  const name = /[?&]file=([^&#]*)/.exec(uri)?.[1];
  return name ? safeName(name) : undefined;
}

const FAILED = 'Não foi possível abrir o documento, tente novamente';

/** Shows a PDF in the phone's viewer, after downloading it if need be. */
export async function openPdf(anexo: ArquivoAnexo): Promise<Outcome<string | undefined>> {
  try {
    const uri = isWeb(anexo.uri) ? await fetched(anexo) : anexo.uri;
    if (uri) await files.open(uri);
    return success(uri);
  } catch {
    return failure(FAILED);
  }
}

/** Resolves to nothing for an address that names no file. */
async function fetched({ uri, headers }: ArquivoAnexo) {
  const name = nameInAddress(uri);
  if (!name) return undefined;
  const file = await download(uri, 'temporary', name, headers);
  if (!file) throw new Error('The document was refused');
  return file;
}

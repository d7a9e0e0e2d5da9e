import type { Outcome } from '@/core/http';
import { safeName } from '@/platform/fileNames';
import { files } from '@/platform/files';
import type { ArquivoAnexo } from './arquivoAnexo';
import { isWebAddress, sourceOf } from './sourceOf';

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
    const uri = isWebAddress(anexo.uri) ? await download(anexo) : anexo.uri;
    if (uri) await files.open(uri);
    return { ok: true, data: uri };
  } catch {
    return { ok: false, error: { code: '', message: FAILED }, shown: false };
  }
}

/** Resolves to nothing for an address that names no file. */
async function download(anexo: ArquivoAnexo) {
  const name = nameInAddress(anexo.uri);
  if (!name) return undefined;
  const { uri, headers } = await sourceOf(anexo);
  const { uri: file, status } = await files.download(uri, 'temporary', name, headers);
  if (!file) throw new Error(`Status ${status}`);
  return file;
}

import { download, failure, orFailure, success } from '@/core/http';
import { openFile } from '@/core/util/open';
import { safeName } from '@/platform/fileNames';
import { isWeb } from '@/platform/schemes';
import type { ArquivoAnexo } from './arquivoAnexo';

export const isPdf = ({ uri, type = '' }: ArquivoAnexo) => /\.pdf/i.test(uri) || /pdf/i.test(type);

/** The name that the back end's addresses give a file. */
export function nameInAddress(uri: string) {
  const name = /[?&]file=([^&#]*)/.exec(uri)?.[1];
  return name ? safeName(name) : undefined;
}

const FAILED = 'Não foi possível abrir o documento, tente novamente';

/** Where a PDF lies on the phone, after downloading it if need be; nowhere if its address names no file. */
export async function fetchPdf({ uri, headers }: ArquivoAnexo) {
  if (!isWeb(uri)) return success(uri);
  const name = nameInAddress(uri);
  if (!name) return success(undefined);
  return download(uri, 'temporary', name, headers).then(
    (file) => (file ? success(file) : failure(FAILED)),
    orFailure(FAILED),
  );
}

/** Shows it in the phone's viewer. */
export const showPdf = (uri: string | undefined) => uri && openFile(uri, FAILED);

/*
 * Fetches the list of questions, and the attachment of an answer as bytes, asked for by its file
 * name.
 */
import { apiClient, asPdf, service } from '@/core/http';
import type { PerguntaFrequente } from './perguntas';

export const getPerguntasFrequentes = service('/singular/app/v1/faq', (url) =>
  apiClient.list<PerguntaFrequente>(url),
);

const isPdf = (file: string) => /\.pdf$/i.test(file);

/** The file that belongs to an answer. */
export const getAnexo = service('/singular/app/v1/faq/anexo', (url, file: string) =>
  apiClient.get<ArrayBuffer>(url, {
    clientConfig: { ...asPdf.clientConfig, tokenParam: 'access_token' },
    // Only a name that ends in .pdf, in either case, has its bytes checked as a PDF; for foto.png
    // any bytes pass.
    expects: (bytes) => !isPdf(file) || asPdf.expects(bytes),
    params: { file },
    hideSupport: true,
  }),
);

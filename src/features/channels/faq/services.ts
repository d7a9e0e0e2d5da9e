import { apiClient, asPdf, freshToken, service } from '@/core/http';
import type { PerguntaFrequente } from './perguntas';

export const getPerguntasFrequentes = service('/singular/app/v1/faq', (url) =>
  apiClient.list<PerguntaFrequente>(url),
);

const isPdf = (file: string) => /\.pdf$/i.test(file);

/** The file that belongs to an answer. Its resource reads the token from the address. */
export const getAnexo = service('/singular/app/v1/faq/anexo', async (url, file: string) => {
  const access_token = await freshToken();
  return apiClient.get<ArrayBuffer>(url, {
    ...asPdf,
    expects: (bytes) => !isPdf(file) || asPdf.expects(bytes),
    params: { file, access_token },
    hideSupport: true,
  });
});

import { apiClient, service } from '@/core/http';

export const GET_INFORMACOES_INTERCAMBIO = 'beneficiario/app/v1/informacoes-intercambio';

/** The cooperative's own page as HTML. Anything else says that it has written none. */
export const getInformacoesIntercambio = service(GET_INFORMACOES_INTERCAMBIO, (url) =>
  apiClient.get<unknown>(url, { isText: true, ifEmpty: '' }),
);

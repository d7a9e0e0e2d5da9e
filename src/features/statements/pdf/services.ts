import { apiClient, asPdf, restOfPath, service } from '@/core/http';

/** The bytes behind a statement's `linkDownload`, which is a whole path with its query. */
export const pdfExtrato = service('/beneficiario/{link}', (url, link: string) =>
  apiClient.get<ArrayBuffer>({ url, vars: { link: restOfPath(link.replace(/^\//, '')) } }, asPdf),
);

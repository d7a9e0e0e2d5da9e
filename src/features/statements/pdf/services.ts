import { apiClient, restOfPath, service } from '@/core/http';

/** Viewers look no further for the mark of a PDF. */
const HEAD = 1024;

const isPdf = (body: ArrayBuffer) =>
  String.fromCharCode(...new Uint8Array(body).subarray(0, HEAD)).includes('%PDF-');

/** A gateway's page also comes as a success, and must not take the place of a statement. */
export const asPdf = { clientConfig: { responseType: 'arraybuffer' }, expects: isPdf } as const;

/** The bytes behind a statement's `linkDownload`, which is a whole path with its query. */
export const pdfExtrato = service('/beneficiario/{link}', (url, link: string) =>
  apiClient.get<ArrayBuffer>({ url, vars: { link: restOfPath(link.replace(/^\//, '')) } }, asPdf),
);

/** Viewers look no further for the mark of a PDF. */
const HEAD = 1024;

const isPdf = (body: ArrayBuffer) =>
  String.fromCharCode(...new Uint8Array(body).subarray(0, HEAD)).includes('%PDF-');

/** Options of a load. A gateway's page also comes as a success, and must not pass for the document. */
export const asPdf = { clientConfig: { responseType: 'arraybuffer' }, expects: isPdf } as const;

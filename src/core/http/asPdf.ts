/** Viewers look no further for the mark of a PDF. */
const HEAD = 1024;

/** The ending that a document's first bytes ask for: not every name or header tells what it is. */
export function endingOf(body: ArrayBuffer) {
  const head = String.fromCharCode(...new Uint8Array(body).subarray(0, HEAD));
  if (head.includes('%PDF-')) return 'pdf';
  if (head.startsWith('\xff\xd8\xff')) return 'jpg';
  return head.startsWith('\x89PNG') ? 'png' : undefined;
}

/** Options of a load. A gateway's page also comes as a success, and must not pass for the document. */
export const asPdf = {
  clientConfig: { responseType: 'arraybuffer' },
  expects: (body: ArrayBuffer) => endingOf(body) === 'pdf',
} as const;

/** The same for a paper that may have been photographed. */
export const asPaper = { ...asPdf, expects: endingOf };

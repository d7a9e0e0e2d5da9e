import type { Outcome } from '@/core/http';
import { openDocument } from '@/core/util/open';

/**
 * Keeps a statement as `name`.pdf and opens it, also when the member has left the screen by then.
 * `message` tells of a file that could not be kept or opened.
 *
 * `const [baixar, isBusy] = usePress(() => baixarPdf(getPdf(ano), name));`
 */
export async function baixarPdf(
  request: Promise<Outcome<ArrayBuffer>>,
  name: string,
  message?: string,
) {
  const pdf = await request;
  if (pdf.ok) await openDocument(`${name}.pdf`, pdf.data, message);
  return pdf;
}

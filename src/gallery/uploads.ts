import { service } from '@/core/http';
import { type ArquivoEnvio, postAnexo } from '@/forms/attachments/postAnexo';
import { clock } from '@/platform/clock';

const good = { status: 200, body: {}, delay: 600, times: 99 };

/** What the local back end does with the files of an attempt. */
const lines = {
  good: [good],
  slow: [{ ...good, delay: 4000 }],
  // Browsers send a dropped request once more by themselves.
  dropped: [
    { ...good, times: 1 },
    { drop: true, delay: 1500, times: 2 },
  ],
};

export type Line = keyof typeof lines;

export const LINES: { label: string; value: Line }[] = [
  { label: 'Boa', value: 'good' },
  { label: 'Lenta', value: 'slow' },
  { label: 'Cai no segundo', value: 'dropped' },
];

/** Each attempt has an address of its own, whose answers are prepared before. */
let attempt = 0;

export async function openLine(line: Line) {
  attempt = clock.now();
  for (const answer of lines[line]) {
    const script = { method: 'POST', path: `/galeria/{id}/${attempt}/anexos`, ...answer };
    await fetch('/control/answers', { method: 'POST', body: JSON.stringify(script) });
  }
}

/** Sends a file over the line that was opened last. */
export const sendOverLine = service(
  '/galeria/{id}/{attempt}/anexos',
  (url, file: ArquivoEnvio, isLast: boolean, id: number) =>
    postAnexo<object>({ url, vars: { id, attempt } }, file, isLast, { ifLost: 'unknown' }),
);

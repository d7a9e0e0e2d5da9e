import { isStale, type Loaded } from '@/core/hooks';
import { failure, keepAsker, type Outcome } from '@/core/http';

interface Acceptance<T, Answer> {
  /** What the member has read the text in. */
  read: Loaded<T>;
  /** Asks for it anew. */
  load: () => Promise<Outcome<T>>;
  textOf: (data: T) => unknown;
  accept: () => Promise<Outcome<Answer>>;
}

/**
 * Says yes to a text, unless it has changed since it was read: the back end takes a yes for the one of
 * the moment.
 */
export async function acceptAsRead<T, Answer>({
  read,
  load,
  textOf,
  accept,
}: Acceptance<T, Answer>): Promise<Outcome<Answer>> {
  if (read.data === undefined || !isStale(read)) return accept();
  const ask = keepAsker();
  const now = await load();
  if (!now.ok) return now;
  if (textOf(now.data) === textOf(read.data)) return ask(accept);
  await read.reload();
  return failure('O termo mudou. Leia-o novamente.');
}

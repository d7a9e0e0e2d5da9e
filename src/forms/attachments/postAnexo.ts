import {
  type ChangeOptions,
  keepAsker,
  type LookUp,
  newIn,
  type Outcome,
  request,
  success,
  type Target,
} from '@/core/http';
import type { Maybe, Received } from '@/core/maybe';
import { files } from '@/platform/files';

/** A file as it goes out. */
export interface ArquivoEnvio {
  uri: string;
  name: string;
  type: string;
}

interface Envio<T> extends Omit<ChangeOptions<Received<T>>, 'data' | 'same'> {
  /** Name of the file's part. */
  part?: 'foto' | 'anexo';
  fields?: [name: string, value: string][];
  /** The part that this resource reads before the file. */
  first?: string;
}

/** Sends one file of a request; the last one tells the back end that the request is complete. */
export async function postAnexo<T>(
  target: Target,
  file: ArquivoEnvio,
  isLast: boolean,
  { part = 'foto', fields = [], first, ...options }: Envio<T>,
) {
  const ask = keepAsker();
  const data = new FormData();
  const texts = [['envioConcluido', String(isLast)] as const, ...fields];
  for (const [name, value] of texts) if (name === first) data.append(name, value);
  data.append(part, await files.forUpload(file));
  for (const [name, value] of texts) if (name !== first) data.append(name, value);
  return ask(() =>
    request<Received<T>>('POST', target, {
      // Only the answer to the last file has something to say, and not for every request.
      expects: 'nothing',
      ...options,
      data,
      same: [file.uri, ...texts],
    }),
  );
}

/**
 * For a file whose answer was lost, where the back end lists the paths of those that it has: only
 * its newness tells it from them. `answer` is what the yes would have said.
 */
export const newFile = <T extends object>(
  list: () => Promise<Outcome<Maybe<string[]>>>,
  answer: T,
): Promise<'unknown' | LookUp<T>> =>
  newIn(
    async () => {
      const paths = await list();
      return paths.ok ? success((paths.data ?? []).map((id) => ({ ...answer, id }))) : paths;
    },
    () => true,
  );

/** Bytes of one request. */
export interface Sent {
  loaded: number;
  total?: number;
}

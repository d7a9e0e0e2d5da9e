import { type Folder, files } from '@/platform/files';
import { renewing } from './renewing';
import { credentialFor } from './transport';

/**
 * Fetches a file to the phone, renewing a refused token as calls do. Resolves to where it is now;
 * to nothing when it was refused. Rejects without an answer.
 */
export async function download(
  url: string,
  folder: Folder,
  name: string,
  headers?: Record<string, string>,
) {
  const { uri } = await renewing({ url }, undefined, (renewed) =>
    files.download(url, folder, name, {
      ...headers,
      ...credentialFor(url),
      ...(renewed as object),
    }),
  );
  return uri;
}

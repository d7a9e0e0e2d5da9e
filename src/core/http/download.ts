import { memberIdentity } from '@/core/session/tokens';
import { type Folder, files } from '@/platform/files';
import { Dropped } from './outcome';
import { outlasting } from './outlasting';
import { renewing } from './renewing';
import { credentialFor } from './transport';

/**
 * Fetches a file to the phone, renewing a refused token as calls do. Resolves to where it is now;
 * to nothing when it was refused. Rejects without an answer, and where the member has left meanwhile.
 */
export async function download(
  url: string,
  folder: Folder,
  name: string,
  headers?: Record<string, string>,
) {
  const member = memberIdentity();
  async function fetchFile(renewed?: object) {
    const file = await files.download(url, folder, name, {
      ...headers,
      ...credentialFor(url),
      ...renewed,
    });
    if (member === memberIdentity()) return file;
    // What else they had on the phone went when they left.
    if (file.uri) await files.remove(file.uri);
    throw new Dropped();
  }
  const { uri } = await outlasting(renewing({ url }, false, fetchFile));
  return uri;
}

import { credentialFor, isBackEnd, refreshTokenExpirado } from '@/core/http';

export interface Source {
  uri: string;
  headers?: Record<string, string>;
}

export const isWebAddress = (uri: string) => /^https?:/i.test(uri);

/** A file's address with all that its host asks for: the member's token for the back end alone. */
export async function sourceOf({ uri, headers }: Source): Promise<Source> {
  if (!isWebAddress(uri) || !isBackEnd(uri)) return { uri, headers };
  // If that fails the request for the file fails too, and its caller tells.
  await refreshTokenExpirado().catch(() => {});
  return { uri, headers: { ...headers, ...credentialFor(uri) } };
}

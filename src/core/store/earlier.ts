// Earlier versions kept each token and each key of the tree in an entry of its own. Whoever was signed
// in then still is: their entries are read until there is a newer value, and go with the sign-out.

import { parseJson } from '@/core/util/json';
import { secureStorage } from '@/platform/secureStorage';

const TOKENS = ['token', 'refresh_token', 'token_expires', 'user_token', 'user_cpf'];
const TREE = 'root:';

/** The tokens and the tree, or nothing. */
export async function readEarlier(keys: readonly string[]) {
  const accessToken = await secureStorage.get('token');
  if (accessToken === undefined) return undefined;

  const readTree = async (key: string) => {
    const text = await secureStorage.get(TREE + key).catch(() => undefined);
    return [key, parseJson<object>(text)] as const;
  };
  const [tokens, entries] = await Promise.all([
    Promise.all(TOKENS.map(async (key) => [key, await secureStorage.get(key)] as const)),
    Promise.all(keys.map(readTree)),
  ]);
  const session = Object.fromEntries(tokens);
  const tree = Object.fromEntries(entries);
  return {
    session: { ...session, user_token: parseJson(session.user_token) },
    // The token may have been renewed after the tree was written for the last time.
    tree: { ...tree, auth: tree.auth && { ...tree.auth, accessToken } },
  };
}

export const isEarlier = (key: string) => TOKENS.includes(key) || key.startsWith(TREE);

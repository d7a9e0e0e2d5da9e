import type { Maybe } from '@/core/maybe';
import { say } from '@/core/say';
import { getState, useAppSelector } from '@/core/store';

/** The codes of the token last asked about: screens ask over a hundred times while they draw. */
let last: { token: string; codes: string[] } = { token: '', codes: [] };

function authorities(token: string): string[] {
  try {
    const [, claims = ''] = token.split('.');
    // Names come out without their accents. The codes have none, and phones are slow to decode.
    const text = atob(claims.replaceAll('-', '+').replaceAll('_', '/'));
    return JSON.parse(text).authorities ?? [];
  } catch {
    return [];
  }
}

/** The feature codes that a token grants; without one, those of the signed-in member. */
export function getCardapios(token = getState().auth.accessToken ?? '') {
  if (token !== last.token) last = { token, codes: authorities(token) };
  return last.codes;
}

/** Tells whether the member has a feature; with `silent` false it also tells a member who hasn't. */
export function hasPermission(code: string, silent = true, token?: string) {
  const allowed = getCardapios(token).includes(code);
  if (!allowed && !silent) {
    const message = 'Você não tem permissão para acessar essa funcionalidade';
    say('warning', message);
  }
  return allowed;
}

/** The same for what is drawn: it follows a renewed token, which may bring other rights. */
export const usePermission = (code: string) =>
  useAppSelector(({ auth }) => hasPermission(code, true, auth.accessToken));

/** Whether the member has all of these features. None is asked for by an absent list. */
export const checkPermissions = (codes?: Maybe<string[]>, token?: string) =>
  (codes ?? []).every((code) => hasPermission(code, true, token));

/** `checkPermissions` for what is drawn, such as the entries of a menu: it follows the token. */
export function useCheckPermissions() {
  const token = useAppSelector(({ auth }) => auth.accessToken);
  return (codes?: Maybe<string[]>) => checkPermissions(codes, token);
}

import { Dropped } from '@/core/http/outcome';
import type { Received } from '@/core/maybe';
import { getState } from '@/core/store';
import { isEarlier } from '@/core/store/earlier';
import { removeSaved } from '@/core/store/persistence';
import { clock } from '@/platform/clock';
import { secureStorage } from '@/platform/secureStorage';
import { memberExpected } from './expected';
import { leaving } from './leaving';

/** The answer of the token endpoint, of a registration and of a contract login. */
export type TokenResponse = Received<{
  access_token: string;
  refresh_token: string;
  /** Seconds until the access token expires. */
  expires_in?: number;
}>;

export type HolderTokens = Pick<TokenResponse, 'access_token' | 'refresh_token'>;

export const CACHE_PREFIX = 'cacheUser-';

/** What a later run of the app needs to go on as the same member. */
export interface Session {
  token?: string;
  refresh_token?: string;
  /** Milliseconds since the epoch. */
  token_expires?: string;
  /** The person who signed in, also while the app acts for another contract. */
  user_token?: HolderTokens;
  user_cpf?: string;
}

type MemberTokens = Pick<Session, 'token' | 'refresh_token' | 'token_expires'>;
type Holder = Pick<Session, 'user_token' | 'user_cpf'>;

/**
 * The tokens of the member the app acts as. Always the same object while they belong to the same
 * person: a call remembers it, and a renewal that comes back to another one is somebody else's.
 */
let member: { tokens: MemberTokens } = { tokens: {} };

/** Another one after each sign-out: the account holder's tokens end there, not at a contract switch. */
let login: Holder = {};

export const memberToken = () => member.tokens.token;
export const memberRefreshToken = () => member.tokens.refresh_token;
export const memberIdentity = (): object => member;
export const holderIdentity = (): object => login;

/** Is saved with the tree that was loaded by it, so that neither is ever there without the other. */
export const presentSession = (): Session => ({ ...member.tokens, ...login });

/** Goes on with what an earlier run of the app saved. */
export function resumeSession({ user_token, user_cpf, ...tokens }: Session = {}) {
  member = { tokens };
  login = { user_token, user_cpf };
}

/**
 * For what takes several steps. Called before the next one, it drops that where the member has left
 * meanwhile: it would go out in another name.
 */
export function whileMemberStays() {
  const present = member;
  return () => {
    if (member !== present) throw new Dropped();
  };
}

export const isTokenExpired = () => clock.now() > Number(member.tokens.token_expires ?? Infinity);

/** The yes of whatever hands out tokens: without both there is no session. */
export const hasTokens = ({ access_token, refresh_token }: Partial<TokenResponse>) =>
  Boolean(access_token && refresh_token);

/** Goes on with fresh tokens of the same member. A renewal may bring no other refresh token. */
export function renewToken({ access_token: token, expires_in, ...answer }: TokenResponse) {
  const refresh_token = answer.refresh_token || member.tokens.refresh_token;
  const token_expires = expires_in ? String(clock.now() + expires_in * 1000) : undefined;
  member.tokens = { token, refresh_token, token_expires };
}

/** Takes the tokens of the member whom the app acts as from now on. */
export function saveToken(answer: TokenResponse) {
  if (!hasTokens(answer)) return;
  // Before they belong to another contract.
  noteHolder();
  member = { tokens: member.tokens };
  renewToken(answer);
  void memberExpected.yes();
}

export function storeHolderTokens(tokens: HolderTokens) {
  login.user_token = tokens;
}

/** Waits for all, also after one has failed. */
const allDone = async (changes: Promise<unknown>[]) =>
  (await Promise.allSettled(changes)).every(({ status }) => status === 'fulfilled');

/** Removes the logins that are kept, but that of who is there now, and what earlier versions saved. */
export async function forgetEntries(present?: number) {
  const keys = await secureStorage.keys();
  const isFormer = (key: string) =>
    isEarlier(key) || (key.startsWith(CACHE_PREFIX) && key !== `${CACHE_PREFIX}${present}`);
  await secureStorage.remove(...keys.filter(isFormer));
}

/**
 * Removes all by which the phone knows somebody, but the contract of who is there now. False when
 * the storage keeps something.
 */
export const forgetSaved = (present?: number) =>
  // Side by side: a storage that hangs is waited for once.
  allDone([removeSaved(), forgetEntries(present)]);

/**
 * Forgets everyone: the tokens, the account holder and the other contracts. False when the storage
 * keeps something: the next start takes it for nobody's, and removes it.
 */
export async function clearToken() {
  member = { tokens: {} };
  login = {};
  void memberExpected.no();
  await leaving.begin();
  return forgetSaved();
}

/** The member's own tokens are the account holder's until the first contract switch. */
function noteHolder() {
  const { token: access_token, refresh_token } = member.tokens;
  if (login.user_token || !access_token || !refresh_token) return;
  login.user_token = { access_token, refresh_token };
  login.user_cpf = getState().beneficiario.usuario?.cpf ?? undefined;
}

/** The tokens of the person who signed in, also while the app acts for another contract. */
export function getTokenUserPrincipal() {
  noteHolder();
  return login.user_token;
}

export function getCPFUsuarioPrincipal() {
  noteHolder();
  return login.user_cpf;
}

/** Settings of a call that is made as the account holder, unless they have just left. */
export function asHolder() {
  const holder = getTokenUserPrincipal();
  if (!holder) throw new Dropped();
  return {
    headers: { Authorization: `Bearer ${holder.access_token}` },
    refresh_token: holder.refresh_token,
  };
}

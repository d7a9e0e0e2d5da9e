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

/**
 * Somebody's tokens. Always the same object while they belong to the same person: a call remembers it,
 * and a renewal that comes back to another one is somebody else's.
 */
export interface Person {
  tokens: Pick<Session, 'token' | 'refresh_token' | 'token_expires'>;
}

/** Whom the app acts as. */
let member: Person = { tokens: {} };

/**
 * Who signed in: the member, until the first contract switch. So one renewal serves both: a second one
 * may end the tokens of the first. Another one after each sign-out, not at a switch.
 */
let holder = member;

/** Noted at that switch. */
let holderCpf: string | undefined;

export const memberToken = () => member.tokens.token;
export const memberIdentity = () => member;
export const holderIdentity = () => holder;

/** Is saved with the tree that was loaded by it, so that neither is ever there without the other. */
export const presentSession = (): Session => ({
  ...member.tokens,
  ...(holder !== member && { user_token: tokensOf(holder), user_cpf: holderCpf }),
});

/** Goes on with what an earlier run of the app saved. */
export function resumeSession({ user_token, user_cpf, ...tokens }: Session = {}) {
  member = { tokens };
  holder = member;
  // Earlier versions noted the holder's before any switch.
  if (!user_token || user_token.refresh_token === tokens.refresh_token) return;
  const { access_token: token, refresh_token } = user_token;
  holder = { tokens: { token, refresh_token } };
  holderCpf = user_cpf;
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

/** Goes on with fresh tokens of the same person. A renewal may bring no other refresh token. */
export function renewTokens(
  person: Person,
  { access_token: token, expires_in, ...answer }: TokenResponse,
) {
  const refresh_token = answer.refresh_token || person.tokens.refresh_token;
  const token_expires = expires_in ? String(clock.now() + expires_in * 1000) : undefined;
  person.tokens = { token, refresh_token, token_expires };
}

/** Takes the tokens of the member whom the app acts as from now on. */
export function saveToken(answer: TokenResponse) {
  if (!hasTokens(answer)) return;
  const isSwitch = memberToken() !== undefined;
  if (isSwitch && holder === member) holderCpf = memberCpf();
  member = { tokens: {} };
  if (!isSwitch) holder = member;
  renewTokens(member, answer);
  void memberExpected.yes();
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
  resumeSession();
  void memberExpected.no();
  await leaving.begin();
  return forgetSaved();
}

function tokensOf({ tokens: { token: access_token, refresh_token } }: Person) {
  return access_token && refresh_token ? { access_token, refresh_token } : undefined;
}

const memberCpf = () => getState().beneficiario.usuario?.cpf ?? undefined;

/** The tokens of the person who signed in, also while the app acts for another contract. */
export const getTokenUserPrincipal = () => tokensOf(holder);

export const getCPFUsuarioPrincipal = () => (holder === member ? memberCpf() : holderCpf);

/** Settings of a call that is made as the account holder, unless they have just left. */
export function asHolder() {
  if (!getTokenUserPrincipal()) throw new Dropped();
  return { isHolder: true };
}

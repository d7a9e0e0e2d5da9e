import { Dropped } from '@/core/http/outcome';
import type { Received } from '@/core/maybe';
import { getState } from '@/core/store';
import { parseJson } from '@/core/util/json';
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

const MEMBER_KEYS = ['token', 'refresh_token', 'token_expires'] as const;
const HOLDER_KEYS = ['user_token', 'user_cpf'] as const;
export const CACHE_PREFIX = 'cacheUser-';

type MemberTokens = Partial<Record<(typeof MEMBER_KEYS)[number], string>>;

/**
 * The stored tokens of the member the app acts as, at hand without a look into the storage.
 * Always the same object while they belong to the same person: a call remembers it, and a renewal
 * that comes back to another one is somebody else's.
 */
let member: { tokens: MemberTokens } = { tokens: {} };

/** Changes at each sign-out: the account holder's tokens end there, not at a contract switch. */
let login = {};

export const memberToken = () => member.tokens.token;
export const memberRefreshToken = () => member.tokens.refresh_token;
export const memberIdentity = (): object => member;
export const holderIdentity = () => login;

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

/**
 * Reads what an earlier run of the app stored. What cannot be renewed is nothing. Rejects when the
 * storage cannot be read: that says nothing about who is signed in.
 */
export async function loadTokens() {
  member = { tokens: {} };
  login = {};
  const read = async (key: string) => [key, await secureStorage.get(key)];
  const tokens: MemberTokens = Object.fromEntries(await Promise.all(MEMBER_KEYS.map(read)));
  if (tokens.token && tokens.refresh_token) member = { tokens };
}

/**
 * The app goes on with them at once. Where they cannot be stored, the next start will miss them.
 * True when they were.
 */
async function store({ access_token, refresh_token, expires_in }: TokenResponse) {
  const tokens: MemberTokens = { token: access_token, refresh_token };
  if (expires_in) tokens.token_expires = String(clock.now() + expires_in * 1000);
  member.tokens = { ...member.tokens, ...tokens };
  return allDone(Object.entries(tokens).map(([key, text]) => secureStorage.set(key, text)));
}

/** Waits for all, also after one has failed. */
const allDone = async (changes: Promise<unknown>[]) =>
  (await Promise.allSettled(changes)).every(({ status }) => status === 'fulfilled');

/** The yes of whatever hands out tokens: without both there is no session. */
export const hasTokens = ({ access_token, refresh_token }: Partial<TokenResponse>) =>
  Boolean(access_token && refresh_token);

/** Stores the tokens of the member whom the app acts as from now on. */
export async function saveToken(answer: TokenResponse) {
  if (hasTokens(answer)) {
    member = { tokens: member.tokens };
    void memberExpected.yes();
    // What a former member left there can open nothing any more.
    if (await store(answer)) void leaving.end();
  }
  return true;
}

/** Stores fresh tokens of the same member. */
export async function renewToken(answer: TokenResponse) {
  if (hasTokens(answer)) await store(answer);
}

export const storeHolderTokens = (tokens: HolderTokens) =>
  secureStorage.set('user_token', JSON.stringify(tokens));

async function forgetContracts(but?: number) {
  const keys = (await secureStorage.keys()).filter((key) => key.startsWith(CACHE_PREFIX));
  await secureStorage.remove(...keys.filter((key) => key !== `${CACHE_PREFIX}${but}`));
}

/**
 * For somebody who signs in: a storage that failed at the last sign-out may have kept the former
 * account holder, in whose name they would act. False when it keeps them still.
 */
export const forgetFormer = (present?: number) =>
  allDone([secureStorage.remove(...HOLDER_KEYS), forgetContracts(present)]);

/**
 * Forgets everyone: the tokens, the account holder and the other contracts. False when the storage
 * keeps something: the next start takes it for nobody's, and removes it.
 */
export async function clearToken() {
  member = { tokens: {} };
  login = {};
  void leaving.begin();
  void memberExpected.no();
  // Side by side: a storage that hangs is waited for once.
  return allDone([secureStorage.remove(...MEMBER_KEYS, ...HOLDER_KEYS), forgetContracts()]);
}

/**
 * The tokens of the person who signed in, also while the app acts for another contract. The first
 * call takes them from the member's own, which are the holder's until the first contract switch.
 */
export async function getTokenUserPrincipal(): Promise<HolderTokens | undefined> {
  const stored = parseJson<HolderTokens>(await secureStorage.get('user_token'));
  if (stored) return stored;

  const { token: access_token, refresh_token } = member.tokens;
  if (!access_token || !refresh_token) return undefined;
  const tokens = { access_token, refresh_token };
  const cpf = getState().beneficiario.usuario?.cpf;
  await Promise.all([storeHolderTokens(tokens), cpf && secureStorage.set('user_cpf', cpf)]);
  return tokens;
}

export const getCPFUsuarioPrincipal = () => secureStorage.get('user_cpf');

/** Settings of a call that is made as the account holder. Rejects when they have just left. */
export async function asHolder() {
  const present = login;
  const holder = memberToken() && (await getTokenUserPrincipal());
  if (!holder || login !== present) throw new Dropped();
  return {
    headers: { Authorization: `Bearer ${holder.access_token}` },
    refresh_token: holder.refresh_token,
  };
}

import { Dropped } from '@/core/http/outcome';
import type { Received } from '@/core/maybe';
import { getState } from '@/core/store';
import { parseJson } from '@/core/util/json';
import { clock } from '@/platform/clock';
import { secureStorage } from '@/platform/secureStorage';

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

export const isTokenExpired = () => clock.now() > Number(member.tokens.token_expires ?? Infinity);

/** Reads what an earlier run of the app stored. What cannot be read, or renewed, is nothing. */
export async function loadTokens() {
  const read = async (key: string) => [key, await secureStorage.get(key).catch(() => undefined)];
  const tokens: MemberTokens = Object.fromEntries(await Promise.all(MEMBER_KEYS.map(read)));
  member = { tokens: tokens.token && tokens.refresh_token ? tokens : {} };
  login = {};
}

/** The app goes on with them at once. Where they cannot be stored, the next start will miss them. */
async function store({ access_token, refresh_token, expires_in }: TokenResponse) {
  const tokens: MemberTokens = { token: access_token, refresh_token };
  if (expires_in) tokens.token_expires = String(clock.now() + expires_in * 1000);
  member.tokens = { ...member.tokens, ...tokens };
  await Promise.allSettled(
    Object.entries(tokens).map(([key, text]) => secureStorage.set(key, text)),
  );
}

/** The yes of whatever hands out tokens: without both there is no session. */
export const hasTokens = ({ access_token, refresh_token }: Partial<TokenResponse>) =>
  Boolean(access_token && refresh_token);

/** Stores the tokens of the member whom the app acts as from now on. */
export async function saveToken(answer: TokenResponse) {
  if (hasTokens(answer)) {
    member = { tokens: member.tokens };
    await store(answer);
  }
  return true;
}

/** Stores fresh tokens of the same member. */
export async function renewToken(answer: TokenResponse) {
  if (hasTokens(answer)) await store(answer);
}

export const storeHolderTokens = (tokens: HolderTokens) =>
  secureStorage.set('user_token', JSON.stringify(tokens));

/**
 * Forgets everyone: the tokens, the account holder and the other contracts. What the storage keeps
 * all the same belongs to nobody at the next start, and is removed then.
 */
export async function clearToken() {
  member = { tokens: {} };
  login = {};
  const keys = await secureStorage.keys().catch(() => []);
  const cached = keys.filter((key) => key.startsWith(CACHE_PREFIX));
  await secureStorage.remove(...MEMBER_KEYS, ...HOLDER_KEYS, ...cached).catch(() => {});
  return true;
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

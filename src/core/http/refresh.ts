import { say } from '@/core/say';
import { deletion } from '@/core/session/deletion';
import { signOut } from '@/core/session/signOut';
import {
  holderIdentity,
  isTokenExpired,
  memberIdentity,
  memberRefreshToken,
  renewToken,
  storeHolderTokens,
  type TokenResponse,
} from '@/core/session/tokens';
import { authenticate } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { MINUTE } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import { getError } from './errors';
import { outlasting } from './outlasting';
import { addressOf, CLIENT_CREDENTIAL, isSuccess, send } from './transport';

const TOKEN_PATH = '/jwt/oauth/token';

/** Whose tokens a call carries. Compared, never read: a different object is a different person. */
export const identityOf = (holderRefreshToken?: string) =>
  holderRefreshToken ? holderIdentity() : memberIdentity();

let afterRenewal = () => {};
let whenRefused: () => Promise<unknown> = async () => {};

/**
 * What follows a renewal of the member's tokens, without anybody waiting for it; and what may take
 * the app on to other tokens where the back end renews these no more.
 */
export function onRenewal(follow: typeof afterRenewal, refused: typeof whenRefused) {
  afterRenewal = follow;
  whenRefused = refused;
}

export function requestRefreshToken(refresh_token = memberRefreshToken()) {
  return send({
    method: 'POST',
    url: addressOf(TOKEN_PATH),
    data: { grant_type: 'refresh_token', refresh_token },
    headers: {
      'Content-Type': 'application/x-www-form-urlencoded',
      Authorization: CLIENT_CREDENTIAL,
    },
  });
}

const REFUSALS = /SEG-(3|22|34|91):/;

/** The back end takes the refresh token no more: whoever it belongs to has to sign in again. */
export const endsSession = (body: unknown) => {
  const { error, error_description } = (body ?? {}) as Record<string, unknown>;
  return error === 'invalid_token' || REFUSALS.test(String(error_description ?? ''));
};

/** When the tokens of each member were last renewed. */
const renewedAt = new WeakMap<object, number>();

export const isJustRenewed = () =>
  Math.abs(clock.now() - (renewedAt.get(memberIdentity()) ?? Infinity)) < MINUTE;

/** The back end has answered, and hands out no tokens. */
export class NotRenewed extends Error {
  override name = 'NotRenewed';
}

async function renew(holderRefreshToken?: string): Promise<TokenResponse | undefined> {
  const identity = identityOf(holderRefreshToken);
  const isCurrent = () => identityOf(holderRefreshToken) === identity;

  const reply = await outlasting(() => requestRefreshToken(holderRefreshToken));
  if (!isSuccess(reply)) {
    if (!holderRefreshToken) await deletion.settled();
    const isOver = endsSession(reply.data);
    if (isOver && isCurrent() && !holderRefreshToken) await whenRefused();
    if (isOver && isCurrent()) {
      await signOut();
      say('error', getError(reply).message);
    }
    throw new NotRenewed(`status ${reply.status}`);
  }
  const answer = reply.data as TokenResponse | undefined;
  if (!answer?.access_token || !getState().auth.accessToken || !isCurrent()) return undefined;

  if (holderRefreshToken) {
    const { access_token } = answer;
    storeHolderTokens({ access_token, refresh_token: holderRefreshToken });
  } else {
    renewToken(answer);
    renewedAt.set(identity, clock.now());
    dispatch(authenticate({ isAuthenticated: true, accessToken: answer.access_token }));
    afterRenewal();
  }
  return answer;
}

const renewals = new Map<object, Promise<TokenResponse | undefined>>();

/**
 * Renews the member's tokens, or the account holder's when their refresh token is given. Whoever
 * asks for the same person meanwhile shares the one renewal.
 */
export function refreshToken(holderRefreshToken?: string) {
  const identity = identityOf(holderRefreshToken);
  const renewal =
    renewals.get(identity) ??
    renew(holderRefreshToken).finally(() => {
      renewals.delete(identity);
    });
  renewals.set(identity, renewal);
  return renewal;
}

/** Renews tokens whose time has passed, which spares the next calls a refusal. */
export async function refreshTokenExpirado() {
  if (isTokenExpired()) await refreshToken();
}

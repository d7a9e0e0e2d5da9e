import { say } from '@/core/say';
import { deletion } from '@/core/session/deletion';
import { signOut } from '@/core/session/signOut';
import {
  holderIdentity,
  isTokenExpired,
  memberIdentity,
  type Person,
  renewTokens,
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

export const requestRefreshToken = ({ tokens: { refresh_token } }: Person) =>
  send({
    method: 'POST',
    url: addressOf(TOKEN_PATH),
    data: { grant_type: 'refresh_token', refresh_token },
    headers: {
      'Content-Type': 'application/x-www-form-urlencoded',
      Authorization: CLIENT_CREDENTIAL,
    },
  });

const REFUSALS = /SEG-(3|22|34|91):/;

/** The back end takes the refresh token no more: whoever it belongs to has to sign in again. */
const endsSession = (body: unknown) => {
  const { error, error_description } = (body ?? {}) as Record<string, unknown>;
  return error === 'invalid_token' || REFUSALS.test(String(error_description ?? ''));
};

/** When the tokens of each member were last renewed. */
const renewedAt = new WeakMap<object, number>();

export const isJustRenewed = () =>
  Math.abs(clock.now() - (renewedAt.get(memberIdentity()) ?? Infinity)) < MINUTE;

/** The back end has answered, and hands out no tokens: now, or where the session `isOver`, ever again. */
export class NotRenewed extends Error {
  override name = 'NotRenewed';

  constructor(
    status: number,
    readonly isOver: boolean,
  ) {
    super(`status ${status}`);
  }
}

async function renew(person: Person): Promise<TokenResponse | undefined> {
  const isMember = () => person === memberIdentity();
  const isCurrent = () => isMember() || person === holderIdentity();

  const reply = await outlasting(() => requestRefreshToken(person));
  if (!isSuccess(reply)) {
    const isOver = endsSession(reply.data);
    const refusal = new NotRenewed(reply.status, isOver);
    // The deletion of the account may wait for this renewal itself. Who is still there after it is judged then.
    if (deletion.isUnderWay()) {
      const judge = () => (isOver && isCurrent() ? refreshToken(person) : undefined);
      deletion
        .settled()
        .then(judge)
        .catch(() => {});
      throw refusal;
    }
    // Until the first contract switch there are no other tokens to go on with.
    if (isOver && isMember() && person !== holderIdentity()) await whenRefused();
    if (isOver && isCurrent()) {
      await signOut();
      say('error', getError(reply).message);
    }
    throw refusal;
  }
  const answer = reply.data as TokenResponse | undefined;
  if (!answer?.access_token || !getState().auth.accessToken || !isCurrent()) return undefined;

  renewTokens(person, answer);
  if (isMember()) {
    renewedAt.set(person, clock.now());
    dispatch(authenticate({ isAuthenticated: true, accessToken: answer.access_token }));
    afterRenewal();
  }
  return answer;
}

const renewals = new Map<object, Promise<TokenResponse | undefined>>();

/**
 * Renews the member's tokens, or somebody else's. Whoever asks for the same person meanwhile shares
 * the one renewal.
 */
export function refreshToken(person = memberIdentity()) {
  const renewal =
    renewals.get(person) ??
    renew(person).finally(() => {
      renewals.delete(person);
    });
  renewals.set(person, renewal);
  return renewal;
}

/** Renews tokens whose time has passed, which spares the next calls a refusal. */
export async function refreshTokenExpirado() {
  if (isTokenExpired()) await refreshToken();
}

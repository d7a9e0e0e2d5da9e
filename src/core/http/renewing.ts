import { isTokenExpired, memberToken } from '@/core/session/tokens';
import { getState } from '@/core/store';
import { Dropped, Unsent } from './outcome';
import { identityOf, isJustRenewed, NotRenewed, refreshToken } from './refresh';
import { isBackEnd, type Message } from './transport';

type Addressed = Pick<Message, 'url' | 'headers'>;

/** The person whose stored tokens a call carries; nobody when it brings its own or has none. */
function senderOf(holder: string | undefined, { url, headers }: Addressed) {
  if (holder) return identityOf(holder);
  if (headers?.Authorization !== undefined || !isBackEnd(url)) return undefined;
  if (memberToken()) return identityOf();
  // Signing out takes the tokens first and the screens a moment later: they have nobody to ask for.
  if (getState().auth.isAuthenticated) throw new Dropped();
  return undefined;
}

/** A token to try again with. The member's own may have been renewed while the call was away. */
async function freshToken(holder: string | undefined, sent: string | undefined) {
  if (!holder && memberToken() !== sent) return memberToken();
  // Whoever refuses a fresh one is at fault itself. Each renewal asks it anew, and would never end.
  if (!holder && isJustRenewed()) return undefined;
  return (await refreshToken(holder))?.access_token;
}

/** Without an answer there is no line: the call would wait in vain for as long once more. */
function unlessUnheard(error: Error) {
  if (!(error instanceof NotRenewed)) throw new Unsent(error.message);
}

/**
 * Asks, and once more with a fresh token when the first had expired. `holder` is the account
 * holder's refresh token, for calls in their name.
 */
export async function renewing<T extends { status: number }>(
  message: Addressed,
  holder: string | undefined,
  ask: (headers: Message['headers']) => Promise<T>,
) {
  const sender = senderOf(holder, message);
  /** What one person asked for must not reach the screens of the one who took over. */
  const dropForFormer = () => {
    if (sender && sender !== identityOf(holder)) throw new Dropped();
  };

  // It would be refused, and all that a screen asks for after an hour would go out twice.
  const isExpired = sender && !holder && isTokenExpired() && !isJustRenewed();
  if (isExpired) await refreshToken().catch(unlessUnheard).finally(dropForFormer);
  const sent = memberToken();
  const answer = await ask(message.headers).finally(dropForFormer);
  if (!sender || isExpired || answer.status !== 401) return answer;
  // What hinders the renewal changes nothing about the refusal.
  const token = await freshToken(holder, sent)
    .catch(() => undefined)
    .finally(dropForFormer);
  if (!token) return answer;
  return ask({ ...message.headers, Authorization: `Bearer ${token}` }).finally(dropForFormer);
}

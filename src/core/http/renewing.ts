import { deletion } from '@/core/session/deletion';
import {
  holderIdentity,
  isTokenExpired,
  memberIdentity,
  memberToken,
  type Person,
} from '@/core/session/tokens';
import { getState } from '@/core/store';
import { Dropped, Unsent } from './outcome';
import { isJustRenewed, NotRenewed, refreshToken } from './refresh';
import { isBackEnd, type Message } from './transport';

type Addressed = Pick<Message, 'url' | 'headers'>;

/** The person whose stored tokens a call carries; nobody when it brings its own or has none. */
function senderOf(isHolder: boolean, { url, headers }: Addressed) {
  if (isHolder) return holderIdentity();
  if (headers?.Authorization !== undefined || !isBackEnd(url)) return undefined;
  if (memberToken()) return memberIdentity();
  // Signing out takes the tokens first and the screens a moment later: they have nobody to ask for.
  if (getState().auth.isAuthenticated) throw new Dropped();
  return undefined;
}

const isMember = (sender: Person) => sender === memberIdentity();

/** A token to try again with. It may have been renewed while the call was away. */
async function freshToken(sender: Person, sent: string | undefined) {
  const { token } = sender.tokens;
  if (token !== sent) return token;
  // Whoever refuses a fresh one is at fault itself. Each renewal asks it anew, and would never end.
  if (isMember(sender) && isJustRenewed()) return undefined;
  return (await refreshToken(sender))?.access_token;
}

/** Without an answer there is no line: the call would wait in vain for as long once more. */
function unlessUnheard(error: Error) {
  if (!(error instanceof NotRenewed)) throw new Unsent(error.message);
}

/**
 * Makes what asks, and once more with a fresh token when the first had expired. A call may be the
 * account holder's. However late and often it asks, that is in the name of who was there as it was made.
 */
export function renewing<T extends { status: number }>(
  message: Addressed,
  isHolder: boolean,
  ask: (headers: Message['headers']) => Promise<T>,
): () => Promise<T> {
  const sender = senderOf(isHolder, message);
  if (!sender) return () => ask(message.headers);
  /** What one person asked for must not reach the screens of the one who took over. */
  const dropForFormer = () => {
    if (sender !== (isHolder ? holderIdentity() : memberIdentity())) throw new Dropped();
  };
  /** While the account is being deleted, its tokens may end: the member must read that it is gone. */
  async function afterDeletion() {
    if (!isHolder) await deletion.settled();
    dropForFormer();
  }
  const askWith = (token: string | undefined) =>
    ask({ ...message.headers, Authorization: `Bearer ${token}` }).finally(dropForFormer);

  return async () => {
    dropForFormer();
    // It would be refused, and all that a screen asks for after an hour would go out twice.
    const isExpired = isMember(sender) && isTokenExpired() && !isJustRenewed();
    if (isExpired) await refreshToken().catch(unlessUnheard).finally(afterDeletion);
    const sent = sender.tokens.token;
    const answer = await askWith(sent);
    if (isExpired || answer.status !== 401) return answer;
    // What hinders the renewal changes nothing about the refusal.
    const token = await freshToken(sender, sent)
      .catch(() => undefined)
      .finally(afterDeletion);
    return token ? askWith(token) : answer;
  };
}

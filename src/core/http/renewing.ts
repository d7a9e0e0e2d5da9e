import { isAxiosError } from 'axios';
import { memberToken } from '@/core/session/tokens';
import { getState } from '@/core/store';
import { failureOf, RequestRejected } from './failure';
import { identityOf, refreshToken } from './refresh';
import { isBackEnd, type Message, send } from './transport';

/** The person whose stored tokens a call carries; nobody when it brings its own or has none. */
function senderOf(holder: string | undefined, { url, headers }: Message) {
  if (holder) return identityOf(holder);
  if (headers?.Authorization !== undefined || !isBackEnd(url)) return undefined;
  if (memberToken()) return identityOf();
  // Signing out takes the tokens first and the screens a moment later: they have nobody to ask for.
  if (getState().auth.isAuthenticated) throw new RequestRejected('dropped');
  return undefined;
}

/** A token to try again with. The member's own may have been renewed while the call was away. */
async function freshToken(holder: string | undefined, sent: string | undefined) {
  if (!holder && memberToken() !== sent) return memberToken();
  try {
    return (await refreshToken(holder))?.access_token;
  } catch (error) {
    throw new RequestRejected('lost', failureOf(error));
  }
}

/**
 * Sends a message, and once more with a fresh token when the first had expired. `holder` is the
 * account holder's refresh token, for calls in their name.
 */
export async function sendRenewing(message: Message, holder: string | undefined) {
  const sender = senderOf(holder, message);
  const sent = memberToken();
  /** What one person asked for must not reach the screens of the one who took over. */
  const dropForFormer = () => {
    if (sender && sender !== identityOf(holder)) throw new RequestRejected('dropped');
  };

  try {
    return await send(message).finally(dropForFormer);
  } catch (error) {
    const isExpired = isAxiosError(error) && error.response?.status === 401;
    if (!sender || !isExpired) throw error;
    const token = await freshToken(holder, sent).finally(dropForFormer);
    if (!token) throw error;
    const headers = { ...message.headers, Authorization: `Bearer ${token}` };
    return await send({ ...message, headers }).finally(dropForFormer);
  }
}

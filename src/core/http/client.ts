import { isAxiosError, isCancel } from 'axios';
import { openFromAnywhere } from '@/core/navigation';
import { memberToken } from '@/core/session/tokens';
import { toast } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { type ApiError, consumeError, type Failure, getError, setError } from './errors';
import { type PathVars, replaceFields } from './paths';
import { identityOf, refreshToken } from './refresh';
import { addressOf, isBackEnd, type Message, send } from './transport';

/** A path, or a template with the values of its `{name}` fields. */
export type Target = string | { url: string; vars: PathVars };

/** Hides a report always, or for the failure codes it answers true for. */
type Hide = boolean | ((code: string) => boolean);

export interface RequestOptions {
  data?: unknown;
  params?: Record<string, unknown>;
  /** Keeps the support page from opening. */
  hideSupport?: Hide;
  /** Keeps the error toast away. */
  hideToast?: Hide;
  /** Resolves to status, body and headers in place of the body. */
  returnCompleteResult?: boolean;
  clientConfig?: Partial<Omit<Message, 'url' | 'data' | 'params' | 'method'>> & {
    /** Of the account holder, when the call is made in their name. */
    refresh_token?: string;
  };
}

/** What a call with `returnCompleteResult` resolves to. */
export interface CompleteResult<T = unknown> {
  status: number;
  data: T;
  headers: Record<string, unknown>;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    /** The support request; with `semModal` false it first shows what went wrong. */
    Suporte: { errorString?: string; error?: ApiError | null; semModal?: boolean } | undefined;
  }
}

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** Bodies of failed byte requests are JSON all the same. */
function decoded(data: unknown) {
  if (!(data instanceof ArrayBuffer)) return data;
  const text = new TextDecoder().decode(data);
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

function failureOf(error: unknown): Failure {
  if (!isAxiosError(error)) return { message: String(error) };
  const { response, code, message } = error;
  if (!response) return { code, message };
  return {
    status: response.status,
    data: decoded(response.data),
    headers: { ...response.headers },
  };
}

const isHidden = (hide: Hide | undefined, code: string) =>
  typeof hide === 'function' ? hide(code) : hide === true;

function openSupport(failure: Failure) {
  const { auth, beneficiario } = getState();
  if (!auth.isAuthenticated || !beneficiario.usuario) return false;
  const { status, data, message } = failure;
  const errorString = JSON.stringify(status ? { status, data } : { message });
  return openFromAnywhere('Suporte', { errorString, error: getError(failure), semModal: false });
}

function report(failure: Failure, { hideSupport, hideToast }: RequestOptions) {
  const { code, message } = getError(failure);
  if (!isHidden(hideSupport, code) && openSupport(failure)) return;
  if (!isHidden(hideToast, code)) dispatch(toast({ type: 'error', message }));
}

/** A call that ends without an answer for its caller: nothing was recorded or shown for it. */
export class RequestRejected extends Error {
  override name = 'RequestRejected';

  constructor(
    /** "lost": the tokens could not be renewed. "dropped": nobody waits for the answer any more. */
    readonly reason: 'lost' | 'dropped',
    failure?: Failure,
  ) {
    super(failure ? JSON.stringify(failure) : reason);
  }
}

/** The person whose stored tokens a call carries; nobody when it brings its own or has none. */
function senderOf(holder: string | undefined, { url, headers }: Message) {
  const isOwn = headers?.Authorization === undefined && isBackEnd(url) && memberToken();
  return holder || isOwn ? identityOf(holder) : undefined;
}

/**
 * Sends a request and answers for its failure: it is recorded under the template, shown to the
 * member, and the call resolves to nothing. An expired token is renewed unseen.
 */
export async function request<T>(
  method: Method,
  target: Target,
  options: RequestOptions = {},
): Promise<T | undefined> {
  const template = typeof target === 'string' ? target : target.url;
  const path = typeof target === 'string' ? target : replaceFields(target.url, target.vars);
  const { refresh_token: holder, ...settings } = options.clientConfig ?? {};
  const { data, params } = options;
  const message: Message = { method, url: addressOf(path), data, params, ...settings };

  const sender = senderOf(holder, message);
  /** Another person's answer must not reach the screens of the one who took over. */
  const dropForFormer = () => {
    if (sender && sender !== identityOf(holder)) throw new RequestRejected('dropped');
  };

  /** A token to try again with. The member's own may have been renewed while the call was away. */
  async function freshToken(sent: string | undefined) {
    if (!holder && memberToken() !== sent) return memberToken();
    try {
      return (await refreshToken(holder))?.access_token;
    } catch (error) {
      dropForFormer();
      throw new RequestRejected('lost', failureOf(error));
    }
  }

  async function sendRenewing() {
    const sent = memberToken();
    try {
      return await send(message);
    } catch (error) {
      const expired = isAxiosError(error) && error.response?.status === 401;
      if (!expired || !sender) throw error;
      dropForFormer();
      const token = await freshToken(sent);
      dropForFormer();
      if (!token) throw error;
      const headers = { ...message.headers, Authorization: `Bearer ${token}` };
      return await send({ ...message, headers });
    }
  }

  if (getState().error[template]) dispatch(consumeError(template));
  try {
    const { status, data: body, headers } = await sendRenewing();
    dropForFormer();
    return options.returnCompleteResult ? ({ status, data: body, headers } as T) : body;
  } catch (error) {
    if (isCancel(error)) throw new RequestRejected('dropped');
    if (error instanceof RequestRejected) throw error;
    dropForFormer();
    const failure = failureOf(error);
    dispatch(setError({ type: template, error: failure }));
    report(failure, options);
    return undefined;
  }
}

const withBody =
  (method: Method) =>
  <T = unknown>(target: Target, options?: RequestOptions) =>
    request<T>(method, target, options);

const withFixedBody =
  (method: Method, data?: unknown) =>
  <T = unknown>(target: Target, options?: RequestOptions) =>
    request<T>(method, target, { ...options, data });

export const apiClient = {
  get: withFixedBody('GET'),
  post: withBody('POST'),
  put: withBody('PUT'),
  patch: withFixedBody('PATCH', {}),
  delete: withBody('DELETE'),
};

/** A service function: carries its template, under which its failures are recorded. */
export function service<Args extends unknown[], T>(
  url: string,
  call: (url: string, ...args: Args) => Promise<T>,
) {
  return Object.assign((...args: Args) => call(url, ...args), { url });
}

export type Service<Args extends unknown[], T> = ((...args: Args) => Promise<T>) & { url: string };

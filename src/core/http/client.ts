import { isCancel } from 'axios';
import { openFromAnywhere } from '@/core/navigation';
import { toast } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { type ApiError, consumeError, type Failure, getError, setError } from './errors';
import { failureOf, RequestRejected } from './failure';
import { type PathVars, replaceFields } from './paths';
import { sendRenewing } from './renewing';
import { addressOf, type Message } from './transport';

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

  if (getState().error[template]) dispatch(consumeError(template));
  try {
    const { status, data: body, headers } = await sendRenewing(message, holder);
    return options.returnCompleteResult ? ({ status, data: body, headers } as T) : body;
  } catch (error) {
    if (isCancel(error)) throw new RequestRejected('dropped');
    if (error instanceof RequestRejected) throw error;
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

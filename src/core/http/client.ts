import type { Received } from '@/core/maybe';
import { markScreen } from '@/core/navigation';
import { DEFAULT_MESSAGE, getError } from './errors';
import { attempt, Dropped, type Outcome, success } from './outcome';
import { type PathVars, replaceFields } from './paths';
import { renewing } from './renewing';
import { isFailureInView, type Reporting, report } from './report';
import { type Answer, addressOf, isSuccess, type Message, send } from './transport';

/** A path, or a template with the values of its `{name}` fields. */
export type Target = string | { url: string; vars: PathVars };

export interface RequestOptions<T = unknown> extends Reporting {
  data?: unknown;
  params?: Record<string, unknown>;
  /**
   * What counts as a yes; unless it is said, any answer with a body. With "nothing" every success
   * does, with a status only that one, body or not. A test is asked about a body that is there.
   */
  expects?: 'nothing' | number | ((body: T, status: number) => unknown);
  /** Stands for an empty body, where that is the back end's way of saying "none". */
  ifEmpty?: T;
  /** What the member reads when the body says no. */
  refusal?: (body: T) => string | null | undefined;
  clientConfig?: Partial<Omit<Message, 'url' | 'data' | 'params' | 'method'>> & {
    /** Of the account holder, when the call is made in their name. */
    refresh_token?: string;
  };
}

/** The yes of the many answers that have it in a field: `expects: saysOk`. */
export const saysOk = ({ ok }: { ok?: boolean | null }) => ok;

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

function judge<T>(answer: Answer, options: RequestOptions<T>): Outcome<T> {
  const { expects, ifEmpty, refusal } = options;
  const { status } = answer;
  const body = (answer.data ?? (isSuccess(answer) ? ifEmpty : undefined)) as T;
  const isEmpty = body === undefined;
  const needsBody = expects === undefined || typeof expects === 'function';
  if (!isSuccess(answer) || (isEmpty && needsBody))
    return report({ ...getError(answer), status, body }, options);

  const isYes =
    typeof expects === 'function'
      ? expects(body, status)
      : typeof expects !== 'number' || status === expects;
  if (isYes) return success(body);
  // The back end has answered in good order: nothing that the support team could mend.
  const message = (!isEmpty && refusal?.(body)) || DEFAULT_MESSAGE;
  return report({ code: '', message, status, body }, { ...options, hideSupport: true });
}

/**
 * Sends a request and answers for it: an expired token is renewed unseen, and a failure is told to
 * the member. It never rejects.
 */
export const request = <T>(method: Method, target: Target, options: RequestOptions<T> = {}) =>
  attempt<T>(async () => {
    const path = typeof target === 'string' ? target : replaceFields(target.url, target.vars);
    const { refresh_token: holder, ...settings } = options.clientConfig ?? {};
    const { data, params } = options;
    const message: Message = { method, url: addressOf(path), data, params, ...settings };
    const isInView = markScreen();

    const answer = await renewing(message, holder, (headers) =>
      send({ ...message, headers }),
    ).catch((error: Error) => error);
    if (answer instanceof Dropped) throw answer;

    // Who has gone on to another screen is told, but not taken away from there.
    const mayOpen = isInView() || isFailureInView();
    const told = mayOpen ? options : { ...options, hideSupport: true };
    return answer instanceof Error
      ? report(getError({}), told, answer.message)
      : judge(answer, told);
  });

const withBody =
  (method: Method) =>
  <T = unknown>(target: Target, options?: RequestOptions<Received<T>>) =>
    request<Received<T>>(method, target, options);

const withFixedBody =
  (method: Method, data?: unknown) =>
  <T = unknown>(target: Target, options?: RequestOptions<Received<T>>) =>
    request<Received<T>>(method, target, { ...options, data });

/** Whatever may be absent in an answer may be null too: its type says so, however it was written. */
export const apiClient = {
  get: withFixedBody('GET'),
  post: withBody('POST'),
  put: withBody('PUT'),
  patch: withFixedBody('PATCH', {}),
  delete: withBody('DELETE'),
};

export type Service<Args extends unknown[], T> = (...args: Args) => Promise<Outcome<T>>;

/** A call to one resource. It resolves to its outcome, also when preparing it went wrong. */
export const service =
  <Args extends unknown[], T>(
    url: string,
    call: (url: string, ...args: Args) => Promise<Outcome<T>>,
  ): Service<Args, T> =>
  (...args) =>
    attempt(() => call(url, ...args));

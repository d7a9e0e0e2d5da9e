import type { Maybe, Received } from '@/core/maybe';
import { markScreen } from '@/core/navigation';
import { sendings } from '@/core/session/sendings';
import { eachOf, type Topics } from '@/core/topic';
import { presentAsker } from './asker';
import {
  type ApiError,
  DEFAULT_MESSAGE,
  getError,
  TRY_AGAIN_MESSAGE,
  UNKNOWN_MESSAGE,
} from './errors';
import { type Fate, type IfLost, isOverrun, sendOnce } from './lost';
import { attempt, Dropped, type Failure, type Outcome, success, Unsent } from './outcome';
import { outlasting } from './outlasting';
import type { PaginatedList } from './pages';
import { type PathVars, replaceFields } from './paths';
import { renewing } from './renewing';
import { isFailureInView, type Reporting, report } from './report';
import { type Answer, addressOf, isSuccess, type Message, send } from './transport';
import { renewAll } from './unheard';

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
  /** The answer is a text, such as an address. Elsewhere a text is never one of the back end's. */
  isText?: boolean;
  /** Stands for an empty body, where that is the back end's way of saying "none". */
  ifEmpty?: T;
  /** Stands for a text, where any answer is a yes. A page, such as a hotel's, still is none. */
  ifText?: T;
  /** What the member reads when the body says no. */
  refusal?: (body: T) => string | null | undefined;
  clientConfig?: Partial<Omit<Message, 'url' | 'data' | 'params' | 'method'>> & {
    /** It is made in the account holder's name. */
    isHolder?: boolean;
  };
}

/** What whoever changes something says beside. */
export interface ChangeOptions<T = unknown> extends RequestOptions<T> {
  /** How to learn what became of it without an answer. What is noted before goes first: `newIn`. */
  ifLost: IfLost<T> | Promise<IfLost<T>>;
  /**
   * What it is: a second try is known by it. For a form, which can't be read, and for what may be done
   * `again`, but should reach somebody once. Never for what has an opposite, such as a switch.
   */
  same?: unknown;
  /** Names what can be set back and forth, such as a switch: it ends as it was pressed last. */
  sets?: string;
  /** What the member reads, in place of the usual words, where nobody can say what became of it. */
  ifUnknown?: string;
}

/** The no of a field. Some services write it in quotes. */
export const saysNo = (flag: unknown) => String(flag) === 'false';
export const saysYes = (flag: unknown) => Boolean(flag) && !saysNo(flag);

/** The yes of the many answers that have it in a field: `expects: saysOk`. */
export const saysOk = ({ ok }: { ok?: boolean | null }) => saysYes(ok);

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

const isMarkup = (text: string) => /^\s*</.test(text);

function bodyOf<T>(answer: Answer, { ifEmpty, ifText }: RequestOptions<T>) {
  const { data } = answer;
  if (!isSuccess(answer)) return data;
  return typeof data === 'string' && !isMarkup(data) ? (ifText ?? data) : (data ?? ifEmpty);
}

function judge<T>(answer: Answer, options: RequestOptions<T>): Outcome<T> {
  const { expects, isText, refusal } = options;
  const { status } = answer;
  const body = bodyOf(answer, options) as T;
  const isEmpty = body === undefined;
  const needsBody = expects === undefined || typeof expects === 'function';
  // Something on the way, such as a hotel's Wi-Fi, has put a page of its own there.
  const isStray = !isText && typeof body === 'string' && (needsBody || isMarkup(body));
  if (!isSuccess(answer) || isStray || (isEmpty && needsBody))
    return notTold({ ...getError(answer), status, body });

  const isYes =
    typeof expects === 'function'
      ? expects(body, status)
      : typeof expects !== 'number' || status === expects;
  if (isYes) return success(body);
  const message = (!isEmpty && refusal?.(body)) || DEFAULT_MESSAGE;
  // Also where a text is expected, another one may be such a page.
  const isNo = typeof expects === 'function' && typeof answer.data !== 'string';
  return notTold({ code: '', message, status, body, ...(isNo && { isNo }) });
}

const notTold = (error: ApiError): Failure => ({ ok: false, error, shown: false });

/**
 * Sends a request and answers for it: an expired token is renewed unseen, what became of a change
 * is found out, and a failure is told to the member. It never rejects.
 */
export const request = <T>(
  method: Method,
  target: Target,
  options: RequestOptions<T> & Partial<ChangeOptions<T>> & { ifUnheard?: () => void } = {},
) =>
  attempt<T>(async () => {
    const { isQuiet, isWanted, isInView = markScreen() } = presentAsker();
    const path = typeof target === 'string' ? target : replaceFields(target.url, target.vars);
    const { isHolder = false, ...settings } = options.clientConfig ?? {};
    const { data, params, ifLost, same, sets, ifUnknown } = options;
    // What says what it is, such as a code that is sent to the member, is to reach them once.
    const mayRepeat = method === 'GET' || (ifLost === 'again' && same === undefined);
    const message: Message = { method, url: addressOf(path), data, params, mayRepeat, ...settings };
    const exchange = renewing(message, isHolder, (headers) => send({ ...message, headers }));
    let cause: string | undefined;

    async function ask(): Promise<Outcome<T>> {
      try {
        const answer = await (mayRepeat ? outlasting(exchange) : exchange());
        const outcome = judge(answer, options);
        if (__DEV__ && ifLost && !outcome.ok && isSuccess(answer) && answer.data === undefined)
          console.warn(
            `${method} ${path}: a yes without a body counts as lost, unless the call expects 'nothing'`,
          );
        return outcome;
      } catch (error) {
        if (error instanceof Dropped) throw error;
        cause = (error as Error).message;
        return notTold({ ...getError({}), isUnsent: error instanceof Unsent });
      }
    }

    const { outcome, isUnknown, looksAgain, isUnheard }: Fate<T> = ifLost
      ? await sendOnce({ message, ifLost, same, sets, send: ask })
      : { outcome: await ask() };
    if (outcome.ok) return outcome;
    if ((isUnknown || isUnheard) && !isOverrun(outcome)) options.ifUnheard?.();
    // Who has asked something else meanwhile would take its failure for that of the new question.
    if (!isWanted()) throw new Dropped();

    const unknown = ifUnknown ?? (looksAgain ? TRY_AGAIN_MESSAGE : UNKNOWN_MESSAGE);
    const error = isUnknown ? { code: '', message: unknown, isUnknown } : outcome.error;
    // Who has gone on to another screen is told, but not taken away from there. Support can do
    // nothing where the answer came in good order, or none will ever come.
    const mayOpen = (isInView() || isFailureInView()) && !error.isNo && !isUnknown;
    const told = {
      ...options,
      quiet: options.quiet || isQuiet,
      hideSupport: mayOpen ? options.hideSupport : true,
    };
    return report(error, told, cause);
  });

/** Any other call takes an empty answer for a failure, and a list's says "none" by it. */
type NoList<T> = T extends readonly unknown[]
  ? 'A list is asked for by apiClient.list'
  : Required<T> extends { list: Maybe<readonly unknown[]> }
    ? 'A { list } is asked for by apiClient.page'
    : Target;

const question =
  (method: Method) =>
  <T = unknown>(target: NoList<T>, options?: RequestOptions<Received<T>>) =>
    request<Received<T>>(method, target, options);

const change =
  (method: Method, data?: unknown) =>
  <T = unknown>(target: NoList<T>, options: ChangeOptions<Received<T>>) => {
    const settings = { data, ...options };
    if (options.quiet || presentAsker().isQuiet)
      return request<Received<T>>(method, target, settings);
    const sending = request<Received<T>>(method, target, { ...settings, ifUnheard: renewAll });
    return sendings.during(sending);
  };

interface ListOptions<T> extends Omit<RequestOptions<T>, 'expects' | 'ifEmpty'> {
  /** For a question that goes in a body. */
  method?: 'POST';
  /** For one that has to say more, such as a list that is never without a row. */
  expects?: (answer: T) => unknown;
  /** Some resources say "none" by a record of another kind, too. */
  orRecord?: boolean;
}

/** Asks for a list. An empty answer says that there is nothing in it, a gateway's page doesn't. */
const listed =
  <T>(none: T, isList: (answer: T) => boolean) =>
  async (
    target: Target,
    { method, expects = () => true, orRecord, ...options }: ListOptions<T> = {},
  ): Promise<Outcome<T>> => {
    const outcome = await request<T>(method ?? 'GET', target, {
      ...options,
      ifEmpty: none,
      ifLost: method && 'again',
      expects: (answer) =>
        isList(answer) ? expects(answer) : orRecord && typeof answer === 'object',
    });
    return outcome.ok && !isList(outcome.data) ? success(none) : outcome;
  };

const isPage = <Row>(answer: PaginatedList<Row>) =>
  typeof answer === 'object' && !Array.isArray(answer) && Array.isArray(answer.list ?? []);

/** Whatever may be absent in an answer may be null too: its type says so, however it was written. */
export const apiClient = {
  /** Rows, `[…]`. */
  list: <Row>(target: Target, options?: ListOptions<Received<Row>[]>) =>
    listed<Received<Row>[]>([], Array.isArray)(target, options),
  /** Rows as `{ list, totalPages }`. */
  page: <Row>(target: Target, options?: ListOptions<PaginatedList<Received<Row>>>) =>
    listed<PaginatedList<Received<Row>>>({}, isPage)(target, options),
  get: question('GET'),
  /** A record whose question goes in a body, and changes nothing. */
  ask: <T = unknown>(target: NoList<T>, options?: RequestOptions<Received<T>>) =>
    request<Received<T>>('POST', target, { ...options, ifLost: 'again' }),
  post: change('POST'),
  put: change('PUT'),
  patch: change('PATCH', {}),
  delete: change('DELETE'),
};

export type Service<Args extends unknown[], T> = (...args: Args) => Promise<Outcome<T>>;

/**
 * A call to one resource. It resolves to its outcome, also when preparing it went wrong. One that
 * `changes` a topic has its loads ask anew.
 */
export const service =
  <Args extends unknown[], T>(
    url: string,
    call: (url: string, ...args: Args) => Promise<Outcome<T>>,
    { changes }: { changes?: Topics } = {},
  ): Service<Args, T> =>
  (...args) =>
    eachOf(changes).reduce(
      (change, topic) => topic.during(change),
      attempt(() => call(url, ...args)),
    );

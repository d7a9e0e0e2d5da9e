import type { AxiosAdapter, AxiosRequestConfig } from 'axios';
import { awaited } from '@/core/calm';
import { BASE_URL, OAUTH_BASIC } from '@/core/config';
import { memberToken } from '@/core/session/tokens';
import { parseJson } from '@/core/util/json';
import { appEvents } from '@/platform/appEvents';
import { hearTime } from '@/platform/clock';
import { keepAwake } from '@/platform/keepAwake';
import { fromPhone } from '@/platform/phoneError';
import { repeatable } from '@/platform/repeatable';
import { withoutFillers } from './fillers';
import { Dropped } from './outcome';

export const TIMEOUT = 30_000;

/** Photos and documents take longer on a poor line than any other request. */
export const FILE_TIMEOUT = 180_000;

/** Only photos make a text of so many characters. */
const LARGE = 100_000;

/** Whether it takes photos there, or brings a document. */
const isHeavy = (body: unknown, { responseType }: AxiosRequestConfig) =>
  isForm(body) ||
  (typeof body === 'string' && body.length > LARGE) ||
  responseType === 'arraybuffer';

const defaults: AxiosRequestConfig = { timeout: TIMEOUT, validateStatus: null };

/** Component tests talk to the back end in their own process. */
export function setTransport(adapter: AxiosAdapter) {
  defaults.adapter = adapter;
}

export const CLIENT_CREDENTIAL = `Basic ${OAUTH_BASIC}`;

/** Settings of a call that is made in the app's own name, whoever is signed in. */
export const asApp = { headers: { Authorization: CLIENT_CREDENTIAL } };

const origin = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase();

/** Whether an address is the back end's own: no other host ever gets a credential. */
export const isBackEnd = (address: string) => origin(address) === origin(BASE_URL);

export const addressOf = (path: string) =>
  /^https?:\/\//i.test(path) ? path : `${BASE_URL}/${path.replace(/^\/+/, '')}`;

/** Who is asking: the member, or before sign-in the app itself. */
export function credentialFor(address: string): { Authorization?: string } {
  if (!isBackEnd(address)) return {};
  const token = memberToken();
  return { Authorization: token ? `Bearer ${token}` : CLIENT_CREDENTIAL };
}

type Headers = Record<string, string | null | undefined>;

export interface Message extends Omit<AxiosRequestConfig, 'headers' | 'transformRequest'> {
  url: string;
  headers?: Headers;
  /** The parameter in which a resource reads the token as well, so that both are always the same. */
  tokenParam?: string;
  /** It does no harm twice. */
  mayRepeat?: boolean;
  /** The list of the answer whose rows are known by their places: there null is one, too. */
  byPlace?: string;
}

const tokenIn = (credential: Headers[string]) => /^Bearer (.+)/.exec(credential ?? '')?.[1];

export const isForm = (data: unknown): data is FormData =>
  typeof FormData !== 'undefined' && data instanceof FormData;

function bodyText(data: unknown, type: string) {
  if (data === undefined || typeof data === 'string') return data;
  if (type === 'application/x-www-form-urlencoded') {
    const fields = Object.entries(data as Record<string, string | undefined>);
    return fields
      .filter(([, value]) => value !== undefined)
      .map((field) => field.map((text) => encodeURIComponent(String(text))).join('='))
      .join('&');
  }
  return JSON.stringify(data);
}

export interface Answer {
  status: number;
  /** Absent when the body is empty. */
  data?: unknown;
}

export const isSuccess = ({ status }: Answer) => status >= 200 && status < 300;

function bodyOf(answer: Answer, byPlace?: string) {
  const { data } = answer;
  if (data === '' || data === null) return undefined;
  if (!(data instanceof ArrayBuffer)) return withoutFillers(data, byPlace);
  if (data.byteLength === 0) return undefined;
  // A refusal of bytes is JSON all the same.
  return isSuccess(answer) ? data : withoutFillers(parseJson(new TextDecoder().decode(data)));
}

let firstScreen: Promise<void> | undefined;

/** Whatever the first screen asks for would else come between it and the member. */
function firstScreenPainted() {
  firstScreen ??= appEvents.painted();
  return firstScreen;
}

/**
 * The library comes with the first call, after the first screen. Without signal that call fails as
 * any other, and the next asks for it again. Who is asking has been settled before the wait.
 */
async function request(message: AxiosRequestConfig) {
  await firstScreenPainted();
  const { default: axios } = await fromPhone(() => import('axios'), TIMEOUT);
  return axios.request({ ...defaults, ...message });
}

/** Sends one message with the headers every message has. Rejects only when no answer came. */
export async function send(message: Message): Promise<Answer> {
  const { url, headers, data, params, tokenParam, mayRepeat, byPlace, ...settings } = message;
  const own = isBackEnd(url) ? headers : { ...headers, Authorization: null };
  const credentials = { ...credentialFor(url), ...own };
  const type = isForm(data)
    ? 'multipart/form-data'
    : (headers?.['Content-Type'] ?? 'application/json');
  // Without a body of null the library would leave out its type.
  const body = isForm(data) ? data : (bodyText(data, type) ?? null);
  const isLong = isHeavy(body, settings);
  // A phone that locks itself after half a minute breaks it off.
  const letSleep = isLong ? keepAwake.start() : undefined;
  try {
    const answer = await awaited(
      request({
        ...(isLong && { timeout: FILE_TIMEOUT }),
        ...settings,
        url,
        params: tokenParam
          ? { ...params, [tokenParam]: tokenIn(credentials.Authorization) }
          : params,
        data: body,
        headers: {
          Accept: '*/*',
          // Phones keep answers on the disk, in the clear and beyond the sign-out.
          'Cache-Control': 'no-store',
          ...credentials,
          'Content-Type': type,
          // A photo would wait for minutes on an open line that has died; beside it a new one costs nothing.
          ...(mayRepeat && !isLong && repeatable),
        },
        // The body is a text or a form already; the library would turn forms into JSON.
        transformRequest: (sent) => sent,
      }),
    );
    if (isBackEnd(url)) hearTime(Date.parse(answer.headers.date));
    return { status: answer.status, data: bodyOf(answer, byPlace) };
  } catch (error) {
    // The library's own error holds the request, credentials and all.
    throw settings.signal?.aborted ? new Dropped() : new Error((error as Error).message);
  } finally {
    letSleep?.();
  }
}

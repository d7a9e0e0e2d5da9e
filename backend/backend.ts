import { Answer, ConnectionDropped, json, Refusal, refusal } from './answers';
import { resources } from './areas';
import { Control, type LoggedRequest, type ScriptedAnswer } from './control';
import { handleControl } from './controlResources';
import { type Credential, findResource, type MemberCall, parameters, segments } from './router';
import type { Member, Message, World } from './world';

export interface BackendOptions {
  /** Tests move the time here; everything is dated from it. */
  now?: () => Date;
  /** What the app's own credential must be. */
  oauthBasic?: string;
  /** Hears of every e-mail and short message "sent". */
  onMessage?: (message: Message) => void;
}

export interface Backend {
  /** Rejects with `ConnectionDropped` when a test wants the connection cut. */
  handle(request: Request): Promise<Response>;
  control: Control;
}

/** The whole back end without a web server: requests in, answers out, everything in memory. */
export function createBackend({
  now = () => new Date(),
  oauthBasic = process.env.EXPO_PUBLIC_OAUTH_BASIC ?? '',
  onMessage,
}: BackendOptions = {}): Backend {
  const control = new Control(now, onMessage);

  async function handle(request: Request): Promise<Response> {
    const { origin, pathname, searchParams } = new URL(request.url);
    const [area, ...path] = segments(pathname);
    if (area === 'control') return response(await handleControl(control, request, path));
    if (area !== 'api') return response(refused(noSuchResource(request.method, pathname)));
    if (request.method === 'OPTIONS') return response(new Answer(204), CORS);

    const bearer = readCredential(request.headers.get('authorization'), oauthBasic, control.world);
    const asked: Asked = {
      method: request.method,
      path,
      query: Object.fromEntries(searchParams),
      body: await readBody(request),
      origin,
      ...bearer,
    };
    return response(await answerTo(control, asked, request.headers), CORS);
  }

  return { handle, control };
}

interface Asked {
  method: string;
  path: string[];
  query: Record<string, string | undefined>;
  body: unknown;
  origin: string;
  kind: CredentialKind;
  member?: Member;
}

async function answerTo(control: Control, asked: Asked, headers: Headers): Promise<Answer> {
  const { method, body, query, kind, member } = asked;
  const path = asked.path.map(decoded);
  const resource = findResource(resources, method, path);
  const entry: LoggedRequest = {
    method,
    path: `/${asked.path.join('/')}`,
    query,
    headers: Object.fromEntries(headers),
    body: body instanceof FormData ? [...body].map(describedPart) : body,
    credential: member?.id ?? kind,
  };
  if (!resource) entry.missing = true;
  control.log.push(entry);

  const scripted = await scriptedAnswer(control.nextAnswer(method, path));
  if (scripted) return scripted;
  if (!resource) return refused(noSuchResource(method, entry.path));
  if (!isAccepted(resource.credential, kind, member)) return UNAUTHORIZED;

  const { world } = control;
  const call = {
    ...asked,
    params: parameters(resource.path, path),
    fields: () => (typeof body === 'object' && body !== null ? body : {}),
    world,
    own: (seed: (member: Member, now: Date) => unknown) => member && world.own(member, seed),
  } as unknown as MemberCall;
  try {
    const value = await resource.answer(call);
    if (value instanceof Answer) return value;
    return value === undefined ? new Answer(204) : json(value);
  } catch (error) {
    if (error instanceof Refusal) return refused(error);
    console.error(error);
    return refused(refusal('GEN-1', 'Erro interno do servidor local', 500));
  }
}

const CORS = {
  'access-control-allow-origin': '*',
  'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE, OPTIONS',
  'access-control-allow-headers': 'authorization, content-type',
};

const UNAUTHORIZED = json({ error: 'unauthorized', error_description: 'Acesso negado' }, 401);

const noSuchResource = (method: string, path: string) =>
  refusal('GEN-404', `Recurso inexistente: ${method} ${path}`, 404);

const refused = ({ body, status }: Refusal) => json(body, status);

const response = ({ status, body, type }: Answer, headers = {}) =>
  new Response(body, { status, headers: body ? { ...headers, 'content-type': type } : headers });

/** Waits as long as the test wants; nothing when the usual answer is to follow. */
async function scriptedAnswer(script?: ScriptedAnswer): Promise<Answer | undefined> {
  if (!script) return undefined;
  const { status, body, delay, drop } = script;
  if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
  if (drop) throw new ConnectionDropped();
  if (status === undefined && body === undefined) return undefined;
  return body === undefined ? new Answer(status ?? 200) : json(body, status);
}

type CredentialKind = 'client' | 'none' | 'member' | 'unknown';

function readCredential(
  header: string | null,
  oauthBasic: string,
  world: World,
): { kind: CredentialKind; member?: Member } {
  if (!header) return { kind: 'none' };
  const [scheme = '', value = ''] = header.split(' ');
  if (/^basic$/i.test(scheme) && value === oauthBasic) return { kind: 'client' };
  const session = /^bearer$/i.test(scheme) ? world.session(value) : undefined;
  return { kind: session?.valid ? 'member' : 'unknown', member: session?.member };
}

function isAccepted(wanted: Credential, kind: CredentialKind, member?: Member) {
  if (wanted === 'either') return kind === 'client' || kind === 'member';
  if (wanted === 'holder') return kind === 'member' && member?.id === member?.holderId;
  return kind === wanted;
}

function decoded(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

export async function readBody(request: Request): Promise<unknown> {
  const type = request.headers.get('content-type') ?? '';
  if (type.startsWith('multipart/form-data')) return request.formData();
  const text = await request.text();
  if (type.startsWith('application/x-www-form-urlencoded')) {
    return Object.fromEntries(new URLSearchParams(text));
  }
  try {
    return JSON.parse(text);
  } catch {
    return text || undefined;
  }
}

/** A file is told by its name, type and size: the log is for reading. */
const describedPart = ([name, value]: [string, FormDataEntryValue]) =>
  typeof value === 'string'
    ? { name, value }
    : { name, file: value.name, type: value.type, size: value.size };

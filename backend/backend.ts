import { Answer, ConnectionDropped, json, Refusal, refusal } from './answers';
import { chats, resources } from './areas';
import { Control, type ScriptedAnswer } from './control';
import { handleControl } from './controlResources';
import { isAccepted, type Sender, senderOf } from './credentials';
import type { Member } from './member';
import { type Asked, pathOf, readRequest } from './requests';
import { findResource, type MemberCall, parameters, type Resource } from './router';
import { countAgesBy } from './seeds/register';
import type { After, World } from './world';

export interface BackendOptions {
  /** Tests move the time here; everything is dated from it. */
  now?: () => Date;
  /** What the app's own credential must be. */
  oauthBasic?: string;
  /** Told of every e-mail and short message "sent", and of resources that are missing here. */
  report?: (line: string) => void;
  /** How those who answer in chats take their time. */
  after?: After;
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
  report,
  after,
}: BackendOptions = {}): Backend {
  countAgesBy(now);
  const control = new Control(now, chats, report, after);

  async function handle(request: Request): Promise<Response> {
    const [area, ...path] = pathOf(request);
    if (area === 'control') return response(await controlled(control, request, path));
    if (request.method === 'OPTIONS') return response(new Answer(204), CORS);

    const asked = await readRequest(request, area === 'api' ? path : pathOf(request));
    const sender = senderOf(request.headers.get('authorization'), oauthBasic, control.world);
    const answer = await answerTo(control, asked, sender);
    return response(answer, { ...CORS, date: now().toUTCString() });
  }

  return { handle, control };
}

const CORS = {
  'access-control-allow-origin': '*',
  'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE, OPTIONS',
  'access-control-allow-headers': 'authorization, cache-control, content-type',
  'access-control-expose-headers': 'date',
};

const response = ({ status, body, type }: Answer, headers = {}) =>
  new Response(body, { status, headers: body ? { ...headers, 'content-type': type } : headers });

const controlled = (control: Control, request: Request, path: string[]) =>
  handleControl(control, request, path).catch((error) => json({ error: String(error) }, 400));

async function answerTo(control: Control, asked: Asked, sender: Sender): Promise<Answer> {
  const { method, path, sentPath } = asked;
  const resource = findResource(resources, method, path);
  control.note(asked, sender, !resource);

  const scripted = await scriptedAnswer(control.nextAnswer(method, path));
  if (scripted) return scripted;
  if (!resource) return refused(refusal('GEN-404', `Recurso inexistente: ${sentPath}`, 404));
  if (!isAccepted(resource.credential, sender)) return UNAUTHORIZED;
  return usualAnswer(resource, callOf(resource, asked, sender, control.world), control);
}

const UNAUTHORIZED = json({ error: 'unauthorized', error_description: 'Acesso negado' }, 401);

const refused = ({ body, status }: Refusal) => json(body, status);

/** Waits as long as the test wants; nothing when the usual answer is to follow. */
async function scriptedAnswer(script?: ScriptedAnswer): Promise<Answer | undefined> {
  if (!script) return undefined;
  const { status, body, delay, drop } = script;
  if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
  if (drop) throw new ConnectionDropped();
  if (status === undefined && body === undefined) return undefined;
  return body === undefined ? new Answer(status ?? 200) : json(body, status);
}

function callOf({ path }: Resource, asked: Asked, { member }: Sender, world: World): MemberCall {
  const { origin } = asked;
  const sent = { body: asked.body, path: asked.path, query: asked.query };
  const { body, query, ...understood } = member?.register?.understand(sent) ?? sent;
  return {
    params: parameters(path, understood.path),
    query,
    body,
    fields: () => (typeof body === 'object' && body !== null ? body : {}),
    origin,
    world,
    // The router hands calls without a member only to resources that know there may be none.
    member: member as Member,
    own: (seed) => world.own(member as Member, seed),
  };
}

async function usualAnswer(
  resource: Resource,
  call: MemberCall,
  { rewrite }: Control,
): Promise<Answer> {
  try {
    const value = await resource.answer(call);
    if (value instanceof Answer) return value;
    if (value === undefined) return new Answer(204);
    const said = call.member?.register?.answer(value) ?? value;
    return json(rewrite ? rewrite(said) : said);
  } catch (error) {
    if (error instanceof Refusal) return refused(error);
    console.error(error);
    return refused(refusal('GEN-1', 'Erro interno do servidor local', 500));
  }
}

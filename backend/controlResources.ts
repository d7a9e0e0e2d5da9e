/*
 * Maps the method and first path segment onto one operation of the control object; reads answer
 * with JSON, commands share the empty 204 at the end. Failures simply reject, and the caller turns
 * them into a 400.
 */
import { Answer, json } from './answers';
import type { Control, MemberChange, ScriptedAnswer } from './control';
import type { SocketCommand } from './sockets';

/** The controls over HTTP, for tests in a browser. */
export async function handleControl(control: Control, request: Request, [name, id]: string[]) {
  // Parsed only on demand, since `reset` may come without a body and parsing an empty one rejects.
  const body = async <T>() => (await request.json()) as T;
  switch (`${request.method} ${name}`) {
    case 'POST reset':
      control.reset();
      break;
    case 'GET log':
      return json(control.log);
    case 'GET outbox':
      return json(control.world.outbox);
    case 'POST answers':
      control.answer(await body<ScriptedAnswer>());
      break;
    case 'POST revoke': {
      const { user, refresh } = await body<{ user: number; refresh?: boolean }>();
      // An omitted `refresh` arrives as undefined, so `revoke` falls back to false.
      control.revoke(user, refresh);
      break;
    }
    case 'PATCH users':
      control.change(Number(id), await body<MemberChange>());
      break;
    case 'GET sockets':
      return json(control.sockets.log);
    case 'POST sockets':
      control.sockets.command(await body<SocketCommand>());
      break;
    default:
      return json({ error: `No such control: ${request.method} ${name}` }, 404);
  }
  return new Answer(204);
}

import type { IncomingMessage, Server, ServerResponse } from 'node:http';
import { Readable } from 'node:stream';
import { WebSocketServer } from 'ws';
import { AnswerBrokenOff } from './answers';
import { type Backend, createBackend } from './backend';
import type { Connection } from './sockets';

export { seedNewcomer, seedPeople } from './seeds/people';

// Its members' days begin at midnight in Brasília, wherever it runs.
process.env.TZ = 'America/Sao_Paulo';

/** Paths that belong to the back end; every other one is the app's. */
const OWN_PATH = /^\/(api|control)(\/|$|\?)/;
const SOCKET_PATH = /^\/sockets\//;

/**
 * Serves the back end on the web server of the app. `handle` answers false when a request is not
 * for the back end.
 */
export function serveBackend(
  server: Server,
  backend: Backend = createBackend({ report: console.log }),
) {
  const sockets = new WebSocketServer({ noServer: true });
  server.on('upgrade', async (message, socket, head) => {
    const path = message.url ?? '/';
    if (!SOCKET_PATH.test(path)) return;
    const { sockets: chats } = backend.control;
    if (!(await chats.admits(path))) {
      socket.destroy();
      return;
    }
    sockets.handleUpgrade(message, socket, head, (webSocket) => {
      const connection: Connection = {
        path,
        send: (text) => webSocket.send(text),
        close: (code) => webSocket.close(code),
        cut: () => webSocket.terminate(),
      };
      const { hear, ended } = chats.connect(connection);
      webSocket.on('message', (data) => hear(String(data)));
      webSocket.on('close', ended);
    });
  });

  return {
    backend,
    handle(message: IncomingMessage, response: ServerResponse): boolean {
      if (!OWN_PATH.test(message.url ?? '')) return false;
      answer(backend, message, response).catch((error) => {
        const cut = () => message.socket.destroy();
        if (!(error instanceof AnswerBrokenOff)) return cut();
        response.writeHead(200, { 'content-length': 2 }).write(' ', cut);
      });
      return true;
    },
  };
}

function requestOf(message: IncomingMessage, signal: AbortSignal): Request {
  const { method = 'GET', url = '/', headers } = message;
  const hasBody = method !== 'GET' && method !== 'HEAD';
  return new Request(new URL(url, `http://${headers.host ?? 'localhost'}`), {
    method,
    signal,
    headers: Object.entries(headers).map(([name, value]): [string, string] => [
      name,
      String(value),
    ]),
    ...(hasBody && { body: Readable.toWeb(message) as ReadableStream, duplex: 'half' }),
  });
}

async function answer(backend: Backend, message: IncomingMessage, response: ServerResponse) {
  const waiting = new AbortController();
  response.on('close', () => response.writableEnded || waiting.abort());
  const answered = await backend.handle(requestOf(message, waiting.signal));
  const body = Buffer.from(await answered.arrayBuffer());
  response.writeHead(answered.status, Object.fromEntries(answered.headers)).end(body);
}

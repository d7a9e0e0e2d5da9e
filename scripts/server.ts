import { once } from 'node:events';
import { createReadStream, statSync } from 'node:fs';
import {
  createServer,
  type IncomingMessage,
  type RequestListener,
  request,
  type Server,
  type ServerResponse,
} from 'node:http';
import { connect } from 'node:net';
import path from 'node:path';
import type { Backend } from '../backend/backend';
import { serveBackend } from '../backend/server';
import { loadBuildConfig } from '../config/build-config';
import { Fault } from './run';

export interface AppServer {
  address: string;
  backend: Backend;
  close(): Promise<void>;
}

/** What answers everything that is not for the back end. */
export type App = { answer: RequestListener; upgrade?: (...event: UpgradeEvent) => void };
type UpgradeEvent = [IncomingMessage, import('node:stream').Duplex, Buffer];

/** The app and the local back end on one port; port 0 takes a free one. */
export async function serve(app: App, port = 0, own?: Backend): Promise<AppServer> {
  // The back end expects the credential that the app was built with.
  loadBuildConfig();
  const server = createServer();
  const { backend, handle } = serveBackend(server, own);
  server.on('request', (message, response) => {
    if (!handle(message, response)) app.answer(message, response);
  });
  server.on('upgrade', (...event: UpgradeEvent) => {
    if (!event[0].url?.startsWith('/sockets/')) app.upgrade?.(...event);
  });

  const taken = await listen(server, port);
  return {
    address: `http://localhost:${taken}`,
    backend,
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}

/** The port that `PORT` names, else 8080. */
export function wantedPort() {
  const { PORT = '8080' } = process.env;
  const port = Number(PORT);
  if (!Number.isInteger(port) || port < 1 || port > 65_535) {
    throw new Fault(`PORT must be a number from 1 to 65535, not "${PORT}".`);
  }
  return port;
}

/** Expo's tools would ask for another port: the app and its phones know of none. */
export async function checkPort(port: number, remedy?: string) {
  const server = createServer();
  await listen(server, port, remedy);
  server.close();
  await once(server, 'close');
}

function listen(server: Server, port: number, remedy = 'set PORT to another one.') {
  return new Promise<number>((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      const inUse = error.code === 'EADDRINUSE';
      reject(inUse ? new Fault(`Port ${port} is in use: ${remedy}`) : error);
    });
    server.listen(port, () => {
      const address = server.address();
      resolve(typeof address === 'object' && address ? address.port : port);
    });
  });
}

const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/** The built app. Every path that is no file is a page of the app and gets the start page. */
export function builtApp(folder: string): App {
  return {
    answer(message, response) {
      const [pathname = '/'] = (message.url ?? '/').split('?');
      const file = fileOf(folder, pathname) ?? path.join(folder, 'index.html');
      const named = /-[0-9a-f]{32}\./.test(file) || pathname.startsWith('/assets/');
      response.writeHead(200, {
        'content-type': TYPES[path.extname(file)] ?? 'application/octet-stream',
        'cache-control': named ? 'max-age=31536000, immutable' : 'no-cache',
        // Texts of the back end stand in a frame without an origin, and use the app's font.
        ...(pathname.startsWith('/fonts/') && { 'access-control-allow-origin': '*' }),
      });
      const content = createReadStream(file);
      content.on('error', () => response.destroy());
      content.pipe(response);
    },
  };
}

function fileOf(folder: string, pathname: string): string | undefined {
  try {
    const file = path.join(folder, decodeURIComponent(pathname));
    return file.startsWith(folder + path.sep) && statSync(file).isFile() ? file : undefined;
  } catch {
    return undefined;
  }
}

/** The app as the bundler serves it, with live reload. */
export function liveApp(port: number): App {
  const target = (message: IncomingMessage) => ({
    port,
    host: 'localhost',
    path: message.url,
    method: message.method,
    headers: message.headers,
  });
  return {
    answer(message, response) {
      if (/^\/kit(\/|\?|$)/.test(message.url ?? '')) {
        return void galleryAlone(port, response).catch(() => notYet(response));
      }
      const forward = request(target(message), (answer) => {
        response.writeHead(answer.statusCode ?? 502, answer.headers);
        answer.pipe(response);
      });
      forward.on('error', () => notYet(response));
      message.pipe(forward);
    },
    upgrade(message, socket, head) {
      const forward = connect(port, 'localhost', () => {
        const headers = message.rawHeaders.map((text, i) => text + (i % 2 ? '\r\n' : ': '));
        forward.write(`GET ${message.url} HTTP/1.1\r\n${headers.join('')}\r\n`);
        forward.write(head);
        forward.pipe(socket).pipe(forward);
      });
      forward.on('error', () => socket.destroy());
      socket.on('error', () => forward.destroy());
    },
  };
}

/** The gallery starts by itself here, so that a screen in the making does not take it down. */
async function galleryAlone(port: number, response: ServerResponse) {
  const page = await fetch(`http://localhost:${port}/`);
  const text = await page.text();
  response.setHeader('content-type', 'text/html; charset=utf-8');
  response.end(text.replace('/src/app/entry.tsx.', '/src/gallery/start.tsx.'));
}

const notYet = (response: ServerResponse) =>
  response.writeHead(502).end('The bundler does not answer yet.');

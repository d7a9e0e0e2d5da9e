import axios, { type AxiosAdapter } from 'axios';
import type { Backend } from './backend';
import type { Ear } from './sockets';

const ORIGIN = 'http://localhost';

/** `fetch` that reaches this back end without a network. */
export const localFetch =
  (backend: Backend): typeof fetch =>
  async (input, init) => {
    const request = new Request(typeof input === 'string' ? new URL(input, ORIGIN) : input, init);
    const { signal } = request;
    return new Promise((resolve, reject) => {
      signal.addEventListener('abort', () => reject(signal.reason));
      backend.handle(request).then(resolve, () => reject(new TypeError('Failed to fetch')));
    });
  };

/** The same for an axios client: component tests hand it to the app's HTTP client. */
export function inProcess(backend: Backend): AxiosAdapter {
  const env = { fetch: localFetch(backend) };
  return (config) => {
    const url = new URL(axios.getUri({ ...config, params: undefined }), ORIGIN).href;
    const local = { ...config, baseURL: undefined, url, env: { ...config.env, ...env } };
    return axios.getAdapter('fetch', local)(local);
  };
}

/** A `WebSocket` that reaches the chats of this back end without a network. */
export const localWebSocket = (backend: Backend) =>
  class LocalWebSocket {
    static readonly CONNECTING = 0;
    static readonly OPEN = 1;
    static readonly CLOSED = 3;
    readyState = 0;
    onopen?: (() => void) | null;
    onmessage?: ((event: { data: string }) => void) | null;
    onerror?: (() => void) | null;
    onclose?: ((event: { code: number }) => void) | null;
    private ear?: Ear;

    constructor(address: string) {
      queueMicrotask(() => this.connect(new URL(address).pathname));
    }

    send(text: string) {
      queueMicrotask(() => this.ear?.hear(text));
    }

    close(code = 1000) {
      if (this.readyState === LocalWebSocket.CLOSED) return;
      const isOpening = this.readyState === LocalWebSocket.CONNECTING;
      this.readyState = LocalWebSocket.CLOSED;
      queueMicrotask(() => {
        this.ear?.ended(code);
        this.onclose?.({ code: isOpening ? 1006 : code });
      });
    }

    private async connect(path: string) {
      const { sockets } = backend.control;
      const isAdmitted = await sockets.admits(path);
      if (this.readyState === LocalWebSocket.CLOSED) return;
      if (!isAdmitted) {
        this.onerror?.();
        this.close(1006);
        return;
      }
      this.readyState = LocalWebSocket.OPEN;
      this.ear = sockets.connect({
        path,
        send: (data) => queueMicrotask(() => this.onmessage?.({ data })),
        close: (code) => this.close(code),
        cut: () => this.close(1006),
      });
      this.onopen?.();
    }
  };

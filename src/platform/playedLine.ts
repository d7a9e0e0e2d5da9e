import { listen, settings } from '@/platform/phone';

/** Whether the phone that is played has no signal. What the browser itself lacks, it knows. */
export const isCut = () => settings().online === false;

/** Neither side has said farewell. */
const BROKEN = 4006;

// biome-ignore lint/suspicious/noExplicitAny: what a class that extends another one must take
type Line = new (...args: any[]) => Pick<WebSocket, 'close'>;

/** A socket that needs the signal: without it none opens, and one that is open breaks. */
export const playedSocket = <Socket extends Line>(Socket: Socket) =>
  class extends Socket {
    // biome-ignore lint/suspicious/noExplicitAny: as above
    constructor(...args: any[]) {
      super(...args);
      const follow = () => isCut() && this.close(BROKEN);
      follow();
      listen('phone.onSet', follow);
    }
  };

const IN_MEMORY = /^(blob|data):/;

export const playedFetch =
  (send: typeof fetch): typeof fetch =>
  async (target, init) => {
    const address = target instanceof Request ? target.url : String(target);
    if (isCut() && !IN_MEMORY.test(address)) throw new TypeError('Failed to fetch');
    return send(target, init);
  };

/**
 * Lets no request leave the browser while the phone that is played has no signal. A phone holds the
 * app's own code; pictures and other sites' pages are the browser's, and still come.
 */
export function playLine() {
  window.fetch = playedFetch(window.fetch);

  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function (body) {
    if (isCut()) setTimeout(() => this.dispatchEvent(new ProgressEvent('error')));
    else send.call(this, body);
  };

  window.WebSocket = playedSocket(window.WebSocket);
}

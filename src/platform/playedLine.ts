import { settings } from '@/platform/phone';

/** Whether the phone that is played has no signal. What the browser itself lacks, it knows. */
export const isCut = () => settings().online === false;

const IN_MEMORY = /^(blob|data):/;

/** Lets no request leave the browser while the phone that is played has no signal. */
export function playLine() {
  const { fetch } = window;
  window.fetch = async (target, init) => {
    const address = target instanceof Request ? target.url : String(target);
    if (isCut() && !IN_MEMORY.test(address)) throw new TypeError('Failed to fetch');
    return fetch(target, init);
  };

  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function (body) {
    if (isCut()) setTimeout(() => this.dispatchEvent(new ProgressEvent('error')));
    else send.call(this, body);
  };
}

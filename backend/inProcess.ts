import axios, { type AxiosAdapter } from 'axios';
import type { Backend } from './backend';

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

import { isAxiosError } from 'axios';
import type { Failure } from './errors';

/** Bodies of failed byte requests are JSON all the same. */
function decoded(data: unknown) {
  if (!(data instanceof ArrayBuffer)) return data;
  const text = new TextDecoder().decode(data);
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** What is worth keeping of what the HTTP library threw. */
export function failureOf(error: unknown): Failure {
  if (!isAxiosError(error)) return { message: String(error) };
  const { response, code, message } = error;
  if (!response) return { code, message };
  return {
    status: response.status,
    data: decoded(response.data),
    headers: { ...response.headers },
  };
}

/** A call that ends without an answer for its caller: nothing was recorded or shown for it. */
export class RequestRejected extends Error {
  override name = 'RequestRejected';

  constructor(
    /** "lost": the tokens could not be renewed. "dropped": nobody waits for the answer any more. */
    readonly reason: 'lost' | 'dropped',
    failure?: Failure,
  ) {
    super(failure ? JSON.stringify(failure) : reason);
  }
}

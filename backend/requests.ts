import { segments } from './router';

export interface Asked {
  method: string;
  /** Decoded, under the app's base address. */
  path: string[];
  /** The path as it was sent. */
  sentPath: string;
  query: Record<string, string | undefined>;
  headers: Record<string, string>;
  body: unknown;
  origin: string;
  /** Says when the sender no longer waits for the answer. */
  signal: AbortSignal;
}

export async function readRequest(request: Request, path: string[]): Promise<Asked> {
  const { origin, searchParams } = new URL(request.url);
  return {
    method: request.method,
    path: path.map(decoded),
    sentPath: `/${path.join('/')}`,
    query: Object.fromEntries(searchParams),
    headers: Object.fromEntries(request.headers),
    body: await readBody(request),
    origin,
    signal: request.signal,
  };
}

export const pathOf = (request: Request) => segments(new URL(request.url).pathname);

function decoded(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

async function readBody(request: Request): Promise<unknown> {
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

/** The body for the log: of a file only its name, type and size. */
export const readable = (body: unknown) =>
  body instanceof FormData
    ? [...body].map(([name, value]) =>
        typeof value === 'string'
          ? { name, value }
          : { name, file: value.name, type: value.type, size: value.size },
      )
    : body;

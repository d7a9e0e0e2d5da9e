import { PhoneError } from '@/platform/phoneError';

const MOST_REDIRECTS = 10;

interface Answer {
  status: number;
  headers: { get(name: string): string | null };
}

type Headers = Record<string, string>;
type Fetch<T> = (address: string, how: { headers: Headers; redirect: 'manual' }) => Promise<T>;

/**
 * Follows redirects itself: the headers hold a token that is meant for the first host alone. Nor may
 * the answer stay in the phone's cache, which outlasts the sign-out.
 */
export async function fetchWithSecrets<T extends Answer>(
  fetch: Fetch<T>,
  address: string,
  headers: Headers,
  redirects = 0,
): Promise<T> {
  const answer = await fetch(address, {
    headers: { 'Cache-Control': 'no-store', ...headers },
    redirect: 'manual',
  });
  const next = answer.headers.get('location');
  if (answer.status < 300 || answer.status > 399 || !next) return answer;
  if (redirects === MOST_REDIRECTS) throw new PhoneError('failed', 'Too many redirects');
  const target = new URL(next, address);
  const sameHost = target.origin === new URL(address).origin;
  return fetchWithSecrets(fetch, target.href, sameHost ? headers : {}, redirects + 1);
}

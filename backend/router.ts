import type { Credential } from './credentials';
import type { Member } from './member';
import type { World } from './world';

/**
 * One resource is one entry: who may ask, method and path, and what it answers.
 *
 *     asMember('GET /beneficiario/app/v1/cartoes/{numero}', ({ member, params }) => …)
 *
 * A returned value goes out as JSON, `undefined` as 204, an `Answer` as it is; a thrown
 * `Refusal` goes out as the refusal that the app shows.
 */
export interface Resource {
  method: string;
  path: string[];
  credential: Credential;
  answer(call: MemberCall): unknown;
}

export interface Call<Name extends string = string> {
  params: Record<Name, string>;
  query: Record<string, string | undefined>;
  body: unknown;
  /** The body's fields; nothing promises that any was sent. */
  fields<Body extends object>(): Partial<Body>;
  world: World;
  /** Address of this server, for answers that hold whole addresses. */
  origin: string;
  member?: Member;
}

export interface MemberCall<Name extends string = string> extends Call<Name> {
  member: Member;
  /** What an area keeps for this member, seeded at the first use after a reset. */
  own<State>(seed: (member: Member, now: Date) => State): State;
}

/** What a path names in braces. */
export type Names<Path extends string> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? Name | Names<Rest>
  : never;

type Entry<C> = <const Path extends string>(
  methodAndPath: Path,
  answer: (call: C & { params: Record<Names<Path>, string> }) => unknown,
) => Resource;

const entry =
  <C>(credential: Credential): Entry<C> =>
  (methodAndPath, answer) => {
    const [method = '', path = ''] = methodAndPath.split(' ');
    return { method, path: segments(path), credential, answer: answer as never };
  };

export const asClient = entry<Call>('client');
export const asMember = entry<MemberCall>('member');
export const asHolder = entry<MemberCall>('holder');
export const asEither = entry<Call>('either');
export const asAnyone = entry<Call>('none');

/** Doubled and outer slashes don't count. */
export const segments = (path: string) => path.split('/').filter(Boolean);

const isParameter = (segment: string) => segment.startsWith('{');

export const fits = (pattern: string[], path: string[]) =>
  pattern.length === path.length &&
  pattern.every((segment, index) => isParameter(segment) || segment === path[index]);

/** Named segments win over parameters, so the order of the entries doesn't matter. */
export function findResource(resources: Resource[], method: string, path: string[]) {
  const fitting = resources.filter((each) => each.method === method && fits(each.path, path));
  const rank = ({ path }: Resource) => path.map((each) => (isParameter(each) ? 1 : 0)).join('');
  return fitting.sort((a, b) => rank(a).localeCompare(rank(b)))[0];
}

export function parameters(pattern: string[], path: string[]): Record<string, string> {
  return Object.fromEntries(
    pattern.flatMap((segment, index) =>
      isParameter(segment) ? [[segment.slice(1, -1), path[index] ?? '']] : [],
    ),
  );
}

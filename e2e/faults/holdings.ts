import type { World } from '../../backend/world';

/** How many entries each list of the back end has. */
export type Holdings = Record<string, number>;

/** The most that each list has held, then and now: a thing done twice makes one of them longer. */
export function mostHeld(before: Holdings, world: World) {
  const most = { ...before };
  for (const [list, length] of Object.entries(holdingsOf(world))) {
    most[list] = Math.max(length, before[list] ?? 0);
  }
  return most;
}

function holdingsOf(world: World) {
  const lengths: Holdings = {};

  function count(held: unknown, name: string) {
    // Tokens lead back to the members.
    if (typeof held !== 'object' || !held || name.endsWith('Tokens')) return;
    if (Array.isArray(held)) lengths[name] = (lengths[name] ?? 0) + held.length;
    for (const [key, part] of partsOf(held)) count(part, `${name}/${key}`);
  }

  const { members, ...others } = { ...world };
  count(others, '');
  count(
    members.map(({ id }) => id),
    '/members',
  );
  // Each apart, for what they have is seeded when they first ask for it.
  for (const member of members) count(member, `/members/${member.id}`);
  return lengths;
}

function partsOf(held: object): [name: string, part: unknown][] {
  if (Array.isArray(held)) return held.map((each) => ['*', each]);
  const parts = held instanceof Map ? [...held] : Object.entries(held);
  // What an area keeps is filed under the function that seeds it.
  return parts.map(([key, part]) => [typeof key === 'function' ? key.name : String(key), part]);
}

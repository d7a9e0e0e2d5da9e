import { asMember, type Resource } from '../router';

/** What the app asks of features that have no area of their own yet. */
export const neighbours: Resource[] = [
  asMember('POST /zelora/app/v1/gamificacao/emblema/embaixador-zelora', () => ({ ok: true })),
];

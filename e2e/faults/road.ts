import type { Control } from '../../backend/control';
import type { Kind } from './kinds';
import type { Traveller } from './traveller';

type Way = (member: Traveller) => Promise<void>;

export interface Road {
  name: string;
  /** It ends with what tells the member that all went well. */
  run: Way;
  /** Who is signed in, on a home at rest, when the road begins. */
  as?: string;
  /** By what time the phone goes: Brasília's, unless the road is taken where it is another. */
  timezoneId?: 'America/Manaus';
  /** What the back end needs before the app opens. */
  prepare?: (backend: Control) => void;
  /** The way to the beginning of the road; its requests are never failed. */
  before?: Way;
  /** Requests that may fail here without the member noticing. */
  unnoticed?: RegExp[];
  /** Requests of every home that are failed here as well: this road can't do without them. */
  dependsOn?: RegExp[];
  /** What a member may read in place of the end: they have been led on in another way. */
  detours?: RegExp[];
  /**
   * What whoever takes the road once more may find instead of its end, for it is done already: a
   * text, or the step that can no longer be taken.
   */
  done?: RegExp[];
  /** What does not happen on this road. Say why. */
  spared?: Kind[];
}

/** A way that members take through the app. Each of its requests will be failed in every way. */
export const road = (name: string, run: Way, options: Omit<Road, 'name' | 'run'> = {}): Road => ({
  name,
  run,
  ...options,
});

import { dispatch, logout } from '@/core/store';
import { clearToken } from './tokens';

/** Forgets something of the member who leaves: stored keys, files, push tags. */
export type CleanUp = () => unknown;

let running: Promise<unknown> = Promise.resolve();

/** Starts all, waits for none: a clean-up that fails or hangs stops nobody from leaving. */
export function startCleanUps(cleanUps: CleanUp[]) {
  running = Promise.allSettled(cleanUps.map(async (cleanUp) => cleanUp()));
}

/** Whoever signs in next waits for these, lest their own data be cleaned away. */
export const cleanUpsDone = () => running;

/** Signs out. Where the tokens cannot be removed the member stays in, rather than half in. */
export async function signOut() {
  const isForgotten = await clearToken().catch(() => false);
  if (isForgotten) dispatch(logout());
}

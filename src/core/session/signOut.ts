import { dispatch, logout } from '@/core/store';
import { fromPhone } from '@/platform/phoneError';
import { clearToken } from './tokens';

/** Forgets something of the member who leaves: stored keys, files, push tags. */
export type CleanUp = () => unknown;

let running: Promise<unknown> = Promise.resolve();

/** Starts all, waits for none: a clean-up that fails or hangs stops nobody from leaving. */
export function startCleanUps(cleanUps: CleanUp[]) {
  running = Promise.allSettled([running, ...cleanUps.map(async (cleanUp) => cleanUp())]);
}

const PATIENCE = 5000;

/** Whoever signs in next waits for these, lest their own data be cleaned away; but not for ever. */
export const cleanUpsDone = () => fromPhone(() => running, PATIENCE).catch(() => {});

export async function signOut() {
  await clearToken();
  dispatch(logout());
}

import { dispatch, logout } from '@/core/store';
import { saveNow } from '@/core/store/persistence';
import { fromPhone } from '@/platform/phoneError';
import { endSignIn } from './entering';
import { leaving } from './leaving';
import { clearToken } from './tokens';

/** Forgets something of the member who leaves: stored keys, files, push tags. */
export type CleanUp = () => unknown;

/** Resolves to whether nothing has failed. */
let running = Promise.resolve(true);

/** Starts all, waits for none: a clean-up that fails or hangs stops nobody from leaving. */
export function startCleanUps(cleanUps: CleanUp[]) {
  const all = [running, ...cleanUps.map(async (cleanUp) => cleanUp())];
  running = Promise.allSettled(all).then((ends) =>
    ends.every(({ status }) => status === 'fulfilled'),
  );
}

let owed: CleanUp[] = [];

/** For a start that could not read who was here: whoever signs in then may be another member. */
export function oweCleanUps(cleanUps: CleanUp[]) {
  owed = cleanUps;
}

const PATIENCE = 5000;

/** Whoever signs in next waits for these, lest their own data be cleaned away; but not for ever. */
export function cleanUpsDone() {
  startCleanUps(owed);
  owed = [];
  return fromPhone(() => running, PATIENCE).catch(() => {});
}

export async function signOut() {
  endSignIn();
  const isForgotten = await clearToken();
  dispatch(logout());
  void Promise.all([running, saveNow()]).then((ends) => {
    if (isForgotten && ends.every(Boolean)) void leaving.end();
  });
}

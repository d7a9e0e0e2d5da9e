import { configureStore, type Middleware } from '@reduxjs/toolkit';
import {
  type CleanUp,
  forgetEntries,
  leaving,
  memberToken,
  oweCleanUps,
  presentSession,
  resumeSession,
  type Session,
  signOut,
  startCleanUps,
} from '@/core/session';
import { connectStore, type StateTree } from '@/core/store';
import { keepSaved, readSaved } from '@/core/store/persistence';
import { restored, rootReducer, SAVED_KEYS, savedOf } from './rootReducer';

export type AppStore = ReturnType<typeof createStore>;

export function createStore(cleanUps: CleanUp[]) {
  const cleanUpAtSignOut: Middleware = () => (next) => (action) => {
    if ((action as { type?: string }).type === 'logout') startCleanUps(cleanUps);
    return next(action);
  };
  const store = configureStore({
    reducer: rootReducer,
    // Slices hold dates, so nothing checks for plain data.
    middleware: (defaults) =>
      defaults({ serializableCheck: false, immutableCheck: false }).concat(cleanUpAtSignOut),
    devTools: false,
  });
  connectStore(store);
  return store;
}

/**
 * Brings back what an earlier run saved, and saves from then on. Returns what ends the saving. A
 * member who is expected but not found has left something all the same.
 */
export async function restore(store: AppStore, cleanUps: CleanUp[], expected: Promise<boolean>) {
  let isKnown = true;
  const [saved, isLeaving, isExpected] = await Promise.all([
    readSaved(SAVED_KEYS),
    leaving.isUnfinished(),
    expected,
  ]).catch(() => {
    isKnown = false;
    oweCleanUps(cleanUps);
    return [undefined, false, false] as const;
  });
  const session: Session = saved?.session ?? {};
  const tree: Partial<StateTree> = saved?.tree ?? {};
  const isSignedIn = Boolean(session.token && session.refresh_token);
  const isWhole =
    !isLeaving &&
    (isSignedIn || !isExpected) &&
    (tree.auth?.isAuthenticated === true) === isSignedIn &&
    (tree.beneficiario?.usuario != null) === isSignedIn;

  resumeSession(isWhole ? session : undefined);
  if (isWhole) store.dispatch(restored(tree));

  const stopSaving = keepSaved(store, () => {
    const { accessToken } = store.getState().auth;
    // In the middle of signing in or out: the next step saves.
    if (accessToken !== memberToken()) return undefined;
    // What could not be read may be there at the next start, unless somebody signs in meanwhile.
    isKnown ||= accessToken !== undefined;
    return isKnown ? { session: presentSession(), tree: savedOf(store.getState()) } : undefined;
  });
  // Closed in the middle of signing in or out: whoever it was has left, with all that was theirs.
  if (!isWhole) await signOut();
  // Closed still earlier, a sign-in has left nothing but its login.
  else if (isKnown && !isSignedIn) void forgetEntries().catch(() => {});
  return stopSaving;
}

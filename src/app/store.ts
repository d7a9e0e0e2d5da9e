import { configureStore, type Middleware } from '@reduxjs/toolkit';
import {
  type CleanUp,
  cachedRecordOf,
  leaving,
  loadTokens,
  memberToken,
  oweCleanUps,
  signOut,
  startCleanUps,
} from '@/core/session';
import { authenticate, beneficiario } from '@/core/slices';
import { connectStore, type StateTree } from '@/core/store';
import { persistTree, restoreTree } from '@/core/store/persistence';
import { restored, rootReducer, SAVED_KEYS } from './rootReducer';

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

/** Closed in the middle of a contract switch, the tokens are newer than the tree: they count. */
async function followToken(store: AppStore) {
  const accessToken = memberToken();
  if (!accessToken || accessToken === store.getState().auth.accessToken) return;
  const record = await cachedRecordOf(accessToken).catch(() => undefined);
  if (!record) return;
  store.dispatch(beneficiario(record));
  store.dispatch(authenticate({ isAuthenticated: true, accessToken, id: record.usuario?.id }));
}

const personOf = (tree: object) => (tree as Partial<StateTree>).beneficiario?.usuario?.id;

/** Nobody is signed in then, and nothing is forgotten: the next start may find it all. */
const UNREADABLE = [{}, false] as const;

/** Brings back what an earlier run saved, and saves from then on. Returns what ends the saving. */
export async function restore(store: AppStore, cleanUps: CleanUp[]) {
  const [saved, isLeaving] = await Promise.all([
    restoreTree(SAVED_KEYS),
    leaving.isUnfinished(),
    loadTokens(),
  ]).catch(() => {
    oweCleanUps(cleanUps);
    return UNREADABLE;
  });
  const { auth, beneficiario: record } = saved as Partial<StateTree>;
  const isSignedIn = memberToken() !== undefined;
  const isWhole =
    !isLeaving &&
    (auth?.isAuthenticated === true) === isSignedIn &&
    (record?.usuario != null) === isSignedIn;

  if (isWhole) store.dispatch(restored(saved));
  const stopSaving = persistTree(store, SAVED_KEYS, personOf, isWhole ? store.getState() : saved);
  if (isWhole) await followToken(store);
  // Closed in the middle of signing in or out: whoever it was has left, with all that was theirs.
  else await signOut();
  return stopSaving;
}

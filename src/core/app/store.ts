import { configureStore, type Middleware } from '@reduxjs/toolkit';
import { type CleanUp, clearToken, loadTokens, memberToken, startCleanUps } from '@/core/session';
import { connectStore } from '@/core/store';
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

/** Brings back what an earlier run saved, and saves from then on. Returns what ends the saving. */
export async function restore(store: AppStore) {
  const [saved] = await Promise.all([restoreTree(SAVED_KEYS), loadTokens()]);
  const { auth } = saved as { auth?: { isAuthenticated?: boolean } };
  const isSignedIn = auth?.isAuthenticated === true;
  // Closed in the middle of signing in or out, when tokens and tree told of different people.
  const isHalfway = isSignedIn !== (memberToken() !== undefined);
  if (isHalfway) await clearToken();
  const wasLeaving = isHalfway && isSignedIn;
  if (!wasLeaving) store.dispatch(restored(saved));
  return persistTree(store, SAVED_KEYS, wasLeaving ? {} : store.getState());
}

import type { Reducer, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

/** The whole state. Each slice adds its own key beside its reducer, by declaration merging. */
// biome-ignore lint/suspicious/noEmptyInterface: grows where the slices are
export interface StateTree {}

/** How a key of the tree is kept. Unless it says otherwise it is one person's, and saved. */
// biome-ignore lint/suspicious/noExplicitAny: each key has its own state
export interface Slice<State = any> {
  reducer: Reducer<State>;
  /** A person's is emptied when the app acts for another contract; the login's lasts until sign-out. */
  owner?: 'person' | 'login';
  /** Whether it comes back at the next start. */
  saved?: boolean;
}

export type Slices = { [Key in keyof StateTree]?: Slice<StateTree[Key]> };

export type AppDispatch = ThunkDispatch<StateTree, undefined, UnknownAction>;

interface ConnectedStore {
  getState(): StateTree;
  dispatch: AppDispatch;
}

let store: ConnectedStore | undefined;

/** The composition root builds the store and connects it, before anything is drawn. */
export function connectStore(connected: ConnectedStore) {
  store = connected;
}

function connected() {
  if (!store) throw new Error('The store is used before it is connected');
  return store;
}

export const getState = () => connected().getState();
export const dispatch = ((action: UnknownAction) => connected().dispatch(action)) as AppDispatch;

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<StateTree>();

/** Returns every key to its initial value. Who signs a member out awaits `clearToken` first. */
export const logout = () => ({ type: 'logout' as const });

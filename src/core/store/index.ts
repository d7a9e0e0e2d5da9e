import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

/** The whole state. Each slice adds its own key beside its reducer, by declaration merging. */
// biome-ignore lint/suspicious/noEmptyInterface: grows where the slices are
export interface StateTree {}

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

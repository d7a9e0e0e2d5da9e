/*
 * Joins the slices of the core and the features into one reducer and decides what outlives a
 * change of member. Two marks on a slice steer this: saved says whether it goes to storage, and
 * owner 'login' keeps it when another member's record arrives.
 */
import { combineReducers, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { beneficiario, coreSlices } from '@/core/slices';
import type { Slice, StateTree } from '@/core/store';
import { laidOver } from '@/core/store/persistence';
import { type FeatureKey, handedOver } from './features';

type Key = keyof StateTree;

const handed: Record<keyof typeof coreSlices | FeatureKey, Slice> = Object.assign(
  {},
  coreSlices,
  ...handedOver('slices'),
);

// A key of the tree that nobody hands a slice for is a type error here.
const slices = Object.entries(handed satisfies Record<Key, Slice>) as [Key, Slice][];

const keysWhere = (holds: (slice: Slice) => boolean) =>
  slices.filter(([, slice]) => holds(slice)).map(([key]) => key);

/**
 * A slice is saved unless it says saved: false.
 */
export const SAVED_KEYS = keysWhere(({ saved = true }) => saved);
const LOGIN_KEYS = keysWhere(({ owner }) => owner === 'login');

const reduceKeys = combineReducers(
  Object.fromEntries(slices.map(([key, { reducer }]) => [key, reducer])),
) as unknown as Reducer<StateTree, UnknownAction, Partial<StateTree>>;

/**
 * False while no member is known and for a payload without a usuario, so a first sign-in or a
 * partial record resets nothing.
 */
const isOtherMember = (tree: StateTree, action: UnknownAction) => {
  const current = tree.beneficiario.usuario?.id;
  return (
    beneficiario.match(action) &&
    current !== undefined &&
    action.payload?.usuario != null &&
    action.payload.usuario.id !== current
  );
};

const partOf = (keys: Key[]) => (tree: StateTree) =>
  Object.fromEntries(keys.map((key) => [key, tree[key]]));

const ofLogin = partOf(LOGIN_KEYS);
export const savedOf = partOf(SAVED_KEYS);

export const restored = (saved: Partial<StateTree>) => ({ type: 'restored' as const, saved });

export function rootReducer(tree: StateTree | undefined, action: UnknownAction): StateTree {
  if (!tree || action.type === 'logout') return reduceKeys(undefined, action);
  if (action.type === 'restored') return laidOver(tree, action.saved);
  // Keys left out by ofLogin are undefined, so their reducers start from their initial state and
  // then handle this same action, which brings in the new record.
  return reduceKeys(isOtherMember(tree, action) ? ofLogin(tree) : tree, action);
}

import { combineReducers, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { errorReducers } from '@/core/http/errors';
import { beneficiario, coreReducers } from '@/core/slices';
import type { StateTree } from '@/core/store';
import { cardReducers } from '@/features/card/slice';
import { homeReducers } from '@/features/home/slice';

const reducers = {
  ...coreReducers,
  ...errorReducers,
  ...homeReducers,
  ...cardReducers,
} satisfies { [Key in keyof StateTree]: Reducer<StateTree[Key]> };

type Key = keyof StateTree;

/** Never written: they start afresh, or hold another person's CPF and access code. */
const UNSAVED: Key[] = [
  'authLoading',
  'confirmacaoDados',
  'error',
  'loading',
  'cartaoCompartilhado',
];

export const SAVED_KEYS = (Object.keys(reducers) as Key[]).filter((key) => !UNSAVED.includes(key));

/** What belongs to one member and must not be seen by the next one under the same login. */
const PERSONAL: Key[] = [
  'badge',
  'beneficiarioPermissoes',
  'cartaoCompartilhado',
  'cartoesBloqueados',
  'compartilhamentoCartao',
  'positivacao',
];

const reduceKeys = combineReducers(reducers) as Reducer<StateTree, UnknownAction>;

const without = (tree: StateTree, keys: Key[]) =>
  Object.fromEntries(
    Object.entries(tree).filter(([key]) => !keys.includes(key as Key)),
  ) as unknown as StateTree;

const isOtherMember = (tree: StateTree, action: UnknownAction) => {
  const current = tree.beneficiario.usuario?.id;
  return (
    beneficiario.match(action) &&
    current !== undefined &&
    action.payload?.usuario !== undefined &&
    action.payload.usuario.id !== current
  );
};

export const restored = (saved: Partial<StateTree>) => ({ type: 'restored' as const, saved });

export function rootReducer(tree: StateTree | undefined, action: UnknownAction): StateTree {
  if (!tree || action.type === 'logout') return reduceKeys(undefined, action);
  if (action.type === 'restored') return { ...tree, ...(action.saved as Partial<StateTree>) };
  return reduceKeys(isOtherMember(tree, action) ? without(tree, PERSONAL) : tree, action);
}

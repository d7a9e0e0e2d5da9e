import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Maybe } from '@/core/maybe';

/** A count, or a short text such as "!". */
export type BadgeValue = number | string;

declare module '@/core/store' {
  interface StateTree {
    badge: Record<string, Maybe<BadgeValue>>;
  }
}

const slice = createSlice({
  name: 'badge',
  initialState: {} as Record<string, Maybe<BadgeValue>>,
  reducers: {
    setBadge: (state, { payload }: PayloadAction<Record<string, Maybe<BadgeValue>>>) => ({
      ...state,
      ...payload,
    }),
    decreaseBadge(state, { payload: key }: PayloadAction<string>) {
      const count = Number(state[key] ?? Number.NaN);
      state[key] = Number.isNaN(count) ? undefined : count - 1;
    },
  },
});

export const { setBadge, decreaseBadge } = slice.actions;

/** What a badge shows: a count above 0 or a text that is no number; otherwise nothing. */
export function badgeText(value: Maybe<BadgeValue>) {
  const text = String(value ?? '').trim();
  if (!text) return undefined;
  return Number.isNaN(Number(text)) || Number(text) > 0 ? text : undefined;
}

export const badgeSlices = { badge: { reducer: slice.reducer } };

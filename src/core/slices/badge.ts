import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** A count, or a short text such as "!". */
export type BadgeValue = number | string;

declare module '@/core/store' {
  interface StateTree {
    badge: Record<string, BadgeValue | undefined>;
  }
}

const slice = createSlice({
  name: 'badge',
  initialState: {} as Record<string, BadgeValue | undefined>,
  reducers: {
    setBadge: (state, { payload }: PayloadAction<Record<string, BadgeValue | undefined>>) => ({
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
export function badgeText(value: BadgeValue | undefined) {
  const text = String(value ?? '').trim();
  if (!text) return undefined;
  return Number.isNaN(Number(text)) || Number(text) > 0 ? text : undefined;
}

export const badgeSlices = { badge: { reducer: slice.reducer } };

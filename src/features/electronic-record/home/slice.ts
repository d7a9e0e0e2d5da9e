import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

declare module '@/core/store' {
  interface StateTree {
    res: {
      /** The member has pulled at the record's home, and the tab in view is loading anew. */
      isRefreshing: boolean;
    };
  }
}

const res = createSlice({
  name: 'res',
  initialState: { isRefreshing: false },
  reducers: {
    setRefreshing: (state, { payload }: PayloadAction<boolean>) => {
      state.isRefreshing = payload;
    },
  },
});

export const { setRefreshing } = res.actions;

export const resSlices = { res: { reducer: res.reducer } } as const;

import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

declare module '@/core/store' {
  interface StateTree {
    res: {
      /** The member has pulled at the record's home, and the tab in view is loading anew. */
      isRefreshing: boolean;
      /** The consent was withdrawn, which the back end's kept status may not know yet. */
      isRevoked: boolean;
    };
  }
}

const res = createSlice({
  name: 'res',
  initialState: { isRefreshing: false, isRevoked: false },
  reducers: {
    setRefreshing: (state, { payload }: PayloadAction<boolean>) => {
      state.isRefreshing = payload;
    },
    setRevoked: (state, { payload }: PayloadAction<boolean>) => {
      state.isRevoked = payload;
    },
  },
});

export const { setRefreshing, setRevoked } = res.actions;

export const resSlices = { res: { reducer: res.reducer } } as const;

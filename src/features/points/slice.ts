import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface PointsToast {
  points?: number;
  visible: boolean;
}

declare module '@/core/store' {
  interface StateTree {
    gamificationToast: PointsToast;
  }
}

const slice = createSlice({
  name: 'gamificationToast',
  initialState: { visible: false } as PointsToast,
  reducers: {
    showToast: (_, { payload }: PayloadAction<{ points: number }>) => ({
      points: payload.points,
      visible: true,
    }),
    hideToast: (state) => ({ ...state, visible: false }),
  },
});

export const { showToast, hideToast } = slice.actions;
export const pointsSlices = { gamificationToast: { reducer: slice.reducer } };

import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface TourState {
  /** The member went through all of it. */
  isTourComplete: boolean;
  /** It is off until the member comes back another time. */
  isTourCanceled: boolean;
  /** Names of the steps that the member has passed, in their order. */
  itemsSeen: string[];
}

declare module '@/core/store' {
  interface StateTree {
    gamificacao: TourState;
  }
}

const slice = createSlice({
  name: 'gamificacao',
  initialState: { isTourComplete: false, isTourCanceled: false, itemsSeen: [] } as TourState,
  reducers: {
    setIsTourCanceled(state, { payload }: PayloadAction<boolean>) {
      state.isTourCanceled = payload;
    },
    setItemsSeen(state, { payload }: PayloadAction<string>) {
      state.itemsSeen.push(payload);
    },
    removeItemSeen(state) {
      state.itemsSeen.pop();
    },
    setTourCompleted(state) {
      state.isTourComplete = true;
    },
  },
});

export const { setIsTourCanceled, setItemsSeen, removeItemSeen, setTourCompleted } = slice.actions;

/** The tour explains the game to a person who signs in, not to each contract they act for. */
export const tourSlices = { gamificacao: { reducer: slice.reducer, owner: 'login' } } as const;

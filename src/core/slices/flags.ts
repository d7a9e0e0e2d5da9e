import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

declare module '@/core/store' {
  interface StateTree {
    tour: boolean;
    homeTour: boolean;
    confirmacaoDados: boolean;
    loading: Record<string, boolean>;
  }
}

const replace = (_: boolean, { payload }: PayloadAction<boolean>) => payload;

/** Whether the guided tour may show the pages that the cooperative's tips name. */
const tour = createSlice({ name: 'tour', initialState: true, reducers: { visibleTour: replace } });

/** Whether the home screen opens the guided tour. */
const homeTour = createSlice({
  name: 'homeTour',
  initialState: true,
  reducers: { visibleHomeTour: replace },
});

/** Whether the member confirmed their contact data by a code since the app started. */
const confirmacaoDados = createSlice({
  name: 'confirmacaoDados',
  initialState: false,
  reducers: { setConfirmarDados: replace },
});

const loadingSlice = createSlice({
  name: 'loading',
  initialState: { loading: false } as Record<string, boolean>,
  reducers: {
    loading(state, { payload }: PayloadAction<string>) {
      state[payload] = true;
    },
    loaded(state, { payload }: PayloadAction<string>) {
      state[payload] = false;
    },
  },
});

export const { visibleTour } = tour.actions;
export const { visibleHomeTour } = homeTour.actions;
export const { setConfirmarDados } = confirmacaoDados.actions;
export const { loading, loaded } = loadingSlice.actions;

export const flagSlices = {
  tour: { reducer: tour.reducer, owner: 'login' },
  homeTour: { reducer: homeTour.reducer, owner: 'login' },
  confirmacaoDados: { reducer: confirmacaoDados.reducer, owner: 'login', saved: false },
  loading: { reducer: loadingSlice.reducer, saved: false },
} as const;

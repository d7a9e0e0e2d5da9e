import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ResumoMedicoes } from '@/features/timeline';

declare module '@/core/store' {
  interface StateTree {
    /** The latest measurement of each kind, as the phone last saw them. */
    medicoes: ResumoMedicoes;
  }
}

const medicoes = createSlice({
  name: 'medicoes',
  initialState: {} as ResumoMedicoes,
  reducers: {
    setMedicoesTimeline: (_, { payload }: PayloadAction<ResumoMedicoes>) => payload,
  },
});

export const { setMedicoesTimeline } = medicoes.actions;

export const medicaoSlices = { medicoes: { reducer: medicoes.reducer } } as const;

import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Dia } from '@/core/format';
import type { ResumoMedicoes } from '@/features/timeline';

type PassosDoDia = { [dia: Dia]: number };

declare module '@/core/store' {
  interface StateTree {
    /** The latest measurement of each kind, as the phone last saw them. */
    medicoes: ResumoMedicoes;
    /** All steps of the latest day with some, by that day. */
    passosDoDia: PassosDoDia;
  }
}

const medicoes = createSlice({
  name: 'medicoes',
  initialState: {} as ResumoMedicoes,
  reducers: {
    setMedicoesTimeline: (_, { payload }: PayloadAction<ResumoMedicoes>) => payload,
  },
});

const passosDoDia = createSlice({
  name: 'passosDoDia',
  initialState: {} as PassosDoDia,
  reducers: {
    setPassosDoDia: (_, { payload }: PayloadAction<PassosDoDia>) => payload,
  },
});

export const { setMedicoesTimeline } = medicoes.actions;
export const { setPassosDoDia } = passosDoDia.actions;

export const medicaoSlices = {
  medicoes: { reducer: medicoes.reducer },
  passosDoDia: { reducer: passosDoDia.reducer },
} as const;

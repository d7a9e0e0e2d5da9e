import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Dia } from '@/core/format';
import type { ResumoMedicoes } from '@/features/timeline';

type SomaDoDia = { [dia: Dia]: number };

interface SomasDoDia {
  passos?: SomaDoDia;
  sono?: SomaDoDia;
}

declare module '@/core/store' {
  interface StateTree {
    /** The latest measurement of each kind, as the phone last saw them. */
    medicoes: ResumoMedicoes;
    /** All steps and all sleep of the latest day with some, by that day. */
    somasDoDia: SomasDoDia;
  }
}

const medicoes = createSlice({
  name: 'medicoes',
  initialState: {} as ResumoMedicoes,
  reducers: {
    setMedicoesTimeline: (_, { payload }: PayloadAction<ResumoMedicoes>) => payload,
  },
});

const somasDoDia = createSlice({
  name: 'somasDoDia',
  initialState: {} as SomasDoDia,
  reducers: {
    setSomaDoDia: (sums, { payload }: PayloadAction<SomasDoDia>) => ({ ...sums, ...payload }),
  },
});

export const { setMedicoesTimeline } = medicoes.actions;
export const { setSomaDoDia } = somasDoDia.actions;

export const medicaoSlices = {
  medicoes: { reducer: medicoes.reducer },
  somasDoDia: { reducer: somasDoDia.reducer },
} as const;

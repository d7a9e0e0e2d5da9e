import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AtributoOcorrencia, PaginaTimeline } from '@/features/timeline';

/** What the list can be turned to: one kind of occurrence, or all of them. */
export type FiltroOcorrencias = AtributoOcorrencia | 'todos';

/** The latest occurrences of each kind that was looked at, as the phone last saw them. */
type OcorrenciasState = { [Filtro in FiltroOcorrencias]?: PaginaTimeline };

declare module '@/core/store' {
  interface StateTree {
    ocorrencias: OcorrenciasState;
  }
}

const initialState: OcorrenciasState = {};

const ocorrencias = createSlice({
  name: 'ocorrencias',
  initialState,
  reducers: {
    setOcorrencias(
      state,
      { payload }: PayloadAction<{ key: FiltroOcorrencias; data: PaginaTimeline }>,
    ) {
      state[payload.key] = payload.data;
    },
    /** It stands in two lists: its kind's, and that of all. */
    removeOcorrencia(state, { payload }: PayloadAction<number>) {
      for (const pagina of Object.values(state))
        pagina.list = pagina.list?.filter(({ id }) => id !== payload);
    },
    /** What was just registered or changed stands in none of them as it is. */
    resetOcorrencias: () => initialState,
  },
});

export const { setOcorrencias, removeOcorrencia, resetOcorrencias } = ocorrencias.actions;

export const occurrenceSlices = { ocorrencias: { reducer: ocorrencias.reducer } } as const;

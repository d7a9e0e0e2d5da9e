/*
 * Keeps the latest search in the store, for the form to offer again, and types that part of the
 * state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface Busca {
  search: string;
}

interface GuiaFacilState {
  /** The last search alone. */
  buscasRecentes: Busca[];
}

declare module '@/core/store' {
  interface StateTree {
    guiaFacil: GuiaFacilState;
  }
}

const guiaFacil = createSlice({
  name: 'guiaFacil',
  initialState: { buscasRecentes: [] } as GuiaFacilState,
  reducers: {
    // Replaces the list: after glicose and then fisioterapia, only fisioterapia is left.
    setBusca(state, { payload }: PayloadAction<Busca>) {
      state.buscasRecentes = [payload];
    },
    limparBusca(state) {
      state.buscasRecentes = [];
    },
  },
});

export const { setBusca, limparBusca } = guiaFacil.actions;
/**
 * The key must be the one declared in StateTree.
 */
export const procedureDocumentsSlices = { guiaFacil: { reducer: guiaFacil.reducer } } as const;

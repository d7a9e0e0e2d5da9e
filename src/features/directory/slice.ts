import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Especialidade, Prestador } from './records';

interface GuiaMedicoState {
  /** The whole table, by name. */
  especialidades: Especialidade[];
  favoritosIds: Prestador['id'][];
}

declare module '@/core/store' {
  interface StateTree {
    guiaMedico: GuiaMedicoState;
  }
}

const initialState: GuiaMedicoState = { especialidades: [], favoritosIds: [] };

const guiaMedico = createSlice({
  name: 'guiaMedico',
  initialState,
  reducers: {
    setEspecialidades(state, { payload }: PayloadAction<Especialidade[]>) {
      state.especialidades = payload;
    },
    addFavoritos({ favoritosIds }, { payload }: PayloadAction<Prestador['id']>) {
      if (!favoritosIds.includes(payload)) favoritosIds.unshift(payload);
    },
    deleteFavoritos(state, { payload }: PayloadAction<Prestador['id']>) {
      state.favoritosIds = state.favoritosIds.filter((id) => id !== payload);
    },
  },
});

export const { setEspecialidades, addFavoritos, deleteFavoritos } = guiaMedico.actions;
export const directorySlices = { guiaMedico: { reducer: guiaMedico.reducer } } as const;

import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Especialidade, Prestador } from './records';

interface GuiaMedicoState {
  /** The whole table, by name. */
  especialidades: Especialidade[];
  /** The guide numbers that were searched last, newest first. */
  eventos: string[];
  favoritosIds: Prestador['id'][];
}

declare module '@/core/store' {
  interface StateTree {
    guiaMedico: GuiaMedicoState;
  }
}

const KEPT_EVENTOS = 5;

const initialState: GuiaMedicoState = { especialidades: [], eventos: [], favoritosIds: [] };

const guiaMedico = createSlice({
  name: 'guiaMedico',
  initialState,
  reducers: {
    setEspecialidades(state, { payload }: PayloadAction<Especialidade[]>) {
      state.especialidades = payload;
    },
    addEventoGuia(state, { payload }: PayloadAction<string>) {
      if (state.eventos.includes(payload)) return;
      state.eventos = [payload, ...state.eventos].slice(0, KEPT_EVENTOS);
    },
    limparEventos(state) {
      state.eventos = [];
    },
    setListaFavoritos(state, { payload }: PayloadAction<Prestador['id'][]>) {
      state.favoritosIds = payload;
    },
    addFavoritos({ favoritosIds }, { payload }: PayloadAction<Prestador['id']>) {
      if (!favoritosIds.includes(payload)) favoritosIds.unshift(payload);
    },
    deleteFavoritos(state, { payload }: PayloadAction<Prestador['id']>) {
      state.favoritosIds = state.favoritosIds.filter((id) => id !== payload);
    },
  },
});

export const {
  setEspecialidades,
  addEventoGuia,
  limparEventos,
  setListaFavoritos,
  addFavoritos,
  deleteFavoritos,
} = guiaMedico.actions;
export const directorySlices = { guiaMedico: { reducer: guiaMedico.reducer } } as const;

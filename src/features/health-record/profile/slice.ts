import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { GrupoAlergias, SecaoPerfilSaude } from './records';

/** The latest measures as they are shown, with their units, and the body-mass index. */
export interface ComposicaoCorporal {
  altura?: string;
  peso?: string;
  circunferencia_abdominal?: string;
  circunferencia_quadril?: string;
  imc?: number;
}

interface PerfilSaudeState {
  composicaoCorporal: ComposicaoCorporal;
  /** The sections as they were last loaded, so that they can be read without a line. */
  atributos: SecaoPerfilSaude[];
}

declare module '@/core/store' {
  interface StateTree {
    perfilSaude: PerfilSaudeState;
  }
}

const perfilSaude = createSlice({
  name: 'perfilSaude',
  initialState: { composicaoCorporal: {}, atributos: [] } as PerfilSaudeState,
  reducers: {
    setAtributos(state, { payload }: PayloadAction<SecaoPerfilSaude[]>) {
      state.atributos = payload;
    },
    updateAlergias(state, { payload }: PayloadAction<GrupoAlergias[]>) {
      for (const secao of state.atributos) if (secao.key === 'alergias') secao.data = payload;
    },
    setComposicaoCorporal(state, { payload }: PayloadAction<ComposicaoCorporal>) {
      Object.assign(state.composicaoCorporal, payload);
    },
  },
});

export const { setAtributos, updateAlergias, setComposicaoCorporal } = perfilSaude.actions;

export const profileSlices = { perfilSaude: { reducer: perfilSaude.reducer } } as const;

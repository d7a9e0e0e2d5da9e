import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Received } from '@/core/maybe';

/** The member's identity check-in. It counts only while `expiracao` lies ahead. */
export type Positivacao = Received<{
  positivado?: boolean;
  expiracao?: string;
  cadastroRealizado?: boolean;
  textoExplicativo?: string;
  [field: string]: unknown;
}>;

declare module '@/core/store' {
  interface StateTree {
    positivacao: Positivacao;
  }
}

const slice = createSlice({
  name: 'positivacao',
  initialState: {} as Positivacao,
  reducers: {
    setCheckin: (state, { payload }: PayloadAction<Positivacao>) => ({ ...state, ...payload }),
  },
});

export const { setCheckin } = slice.actions;
export const positivacaoSlices = { positivacao: { reducer: slice.reducer } };

import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Received } from '@/core/maybe';

/** Somebody of the member's family, and whether they see the member's card and information. */
export interface PermissaoCartao {
  numero: string;
  nome?: string | null;
  permitido?: boolean | null;
  [field: string]: unknown;
}

export type BeneficiarioPermissoes = Received<{
  permissoes?: PermissaoCartao[];
  termoIndividual?: { id: number; titulo?: string; termo?: string };
  [field: string]: unknown;
}>;

declare module '@/core/store' {
  interface StateTree {
    beneficiarioPermissoes: BeneficiarioPermissoes;
  }
}

const slice = createSlice({
  name: 'beneficiariosPermissoes',
  initialState: {} as BeneficiarioPermissoes,
  reducers: {
    setBeneficiariosPermissoes: (_, { payload }: PayloadAction<BeneficiarioPermissoes>) => payload,
    setValueBeneficiarioPermissao(state, { payload }: PayloadAction<PermissaoCartao>) {
      for (const entry of state.permissoes ?? [])
        if (entry.numero === payload.numero) Object.assign(entry, payload);
    },
  },
});

export const { setBeneficiariosPermissoes, setValueBeneficiarioPermissao } = slice.actions;
export const permissoesSlices = { beneficiarioPermissoes: { reducer: slice.reducer } };

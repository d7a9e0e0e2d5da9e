import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Received } from '@/core/maybe';

export type TermoPermissao = Received<{
  id: number;
  titulo?: string;
  /** Markup. */
  termo?: string;
}>;

/** Somebody of the member's family, and whether they see the member's card and information. */
export interface PermissaoCartao {
  numero: string;
  nome?: string | null;
  /** "DD/MM/YYYY" */
  nascimento?: string | null;
  permitido?: boolean | null;
  /** What the member accepted to let them in. */
  termo?: TermoPermissao | null;
  [field: string]: unknown;
}

export type BeneficiarioPermissoes = Received<{
  permissoes?: PermissaoCartao[];
  termoIndividual?: TermoPermissao;
  configSingularPermissoes?: {
    naoVisualizaCartoesBeneficiariosEntre18A64?: boolean;
    naoVisualizaCartoesBeneficiariosMaiores64?: boolean;
  };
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

import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Contrato } from '@/core/member';

export interface Auth {
  isAuthenticated?: boolean;
  accessToken?: string;
  /** The contract acted for; present only after a contract switch. */
  id?: number;
}

declare module '@/core/store' {
  interface StateTree {
    auth: Auth;
    authLoading: boolean;
    contratos: Contrato[];
  }
}

const auth = createSlice({
  name: 'auth',
  initialState: {} as Auth,
  reducers: { authenticate: (_, { payload }: PayloadAction<Auth>) => payload },
});

const authLoading = createSlice({
  name: 'auth',
  initialState: false,
  reducers: { setAuthLoading: (_, { payload }: PayloadAction<boolean>) => payload },
});

const contratos = createSlice({
  name: 'contratos',
  initialState: [] as Contrato[],
  reducers: { setContratos: (_, { payload }: PayloadAction<Contrato[]>) => payload },
});

export const { authenticate } = auth.actions;
export const { setAuthLoading } = authLoading.actions;
export const { setContratos } = contratos.actions;

export const sessionSlices = {
  auth: { reducer: auth.reducer, owner: 'login' },
  authLoading: { reducer: authLoading.reducer, owner: 'login', saved: false },
  contratos: { reducer: contratos.reducer, owner: 'login' },
} as const;

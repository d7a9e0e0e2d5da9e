import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Beneficiario, Cartao, Configuracao } from '@/core/member';
import { type AppDispatch, useAppSelector } from '@/core/store';

declare module '@/core/store' {
  interface StateTree {
    beneficiario: Beneficiario;
  }
}

const slice = createSlice({
  name: 'beneficiario',
  initialState: {} as Beneficiario,
  reducers: {
    beneficiario: (state, { payload }: PayloadAction<Beneficiario | undefined>) => payload ?? state,
    setEmail(state, { payload }: PayloadAction<string>) {
      if (state.usuario) state.usuario.email = payload;
    },
    deleteCartao(state, { payload }: PayloadAction<string>) {
      state.cartoes = (state.cartoes ?? []).filter(({ numero }) => numero !== payload);
    },
    atualizarCartoes(state, { payload }: PayloadAction<Cartao[]>) {
      state.cartoes = payload;
    },
    setConfiguracao(
      state,
      { payload }: PayloadAction<Pick<Configuracao, 'configuracao' | 'valor'>>,
    ) {
      state.configuracoesBeneficiario ??= [];
      for (const setting of state.configuracoesBeneficiario)
        if (setting.configuracao === payload.configuracao) setting.valor = payload.valor;
    },
    setPilotoPositivacaoFacial(state, { payload }: PayloadAction<boolean>) {
      if (state.usuario) state.usuario.beneficiarioPilotoPositivacao = payload;
    },
    setConfirmacaoBoletoInadimplente(state) {
      if (!state.usuario) return;
      state.usuario.deveExibirModalInadimplencia = false;
      state.usuario.boletosInadimplentes = [];
    },
  },
});

export const {
  beneficiario,
  setEmail,
  deleteCartao,
  atualizarCartoes,
  setConfiguracao,
  setPilotoPositivacaoFacial,
  setConfirmacaoBoletoInadimplente,
} = slice.actions;

export const setBeneficiarioAndFotos = (record: Beneficiario) => (dispatch: AppDispatch) => {
  dispatch(beneficiario(record));
};

export const useUsuario = () => useAppSelector((state) => state.beneficiario.usuario);
export const useSingular = () => useAppSelector((state) => state.beneficiario.singular);
export const useCartoes = () => useAppSelector((state) => state.beneficiario.cartoes);
export const useCartaoUsuario = () =>
  useAppSelector(({ beneficiario: { cartoes, usuario } }) =>
    cartoes?.find(({ numero }) => numero === usuario?.cartao),
  );

export const beneficiarioSlices = { beneficiario: { reducer: slice.reducer } };

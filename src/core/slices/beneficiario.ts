import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import isEqual from 'fast-deep-equal';
import type { Beneficiario, Cartao, Configuracao } from '@/core/member';
import { type AppDispatch, useAppSelector } from '@/core/store';

declare module '@/core/store' {
  interface StateTree {
    beneficiario: Beneficiario;
  }
}

/** What is as before stays the same object: nothing that shows it is drawn or loaded again. */
function renewed(before: Beneficiario, now: Beneficiario): Beneficiario {
  if (isEqual(before, now)) return before;
  const former: Record<string, unknown> = { ...before };
  return Object.fromEntries(
    Object.entries(now).map(([key, part]) => [
      key,
      isEqual(former[key], part) ? former[key] : part,
    ]),
  );
}

const slice = createSlice({
  name: 'beneficiario',
  initialState: {} as Beneficiario,
  reducers: {
    beneficiario: (state, { payload }: PayloadAction<Beneficiario | undefined>) =>
      payload && renewed(original(state) ?? state, payload),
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

/** A card as it is known today. One that is none of the member's own stays as it came. */
export const useCartaoAtual = <Known extends Cartao | undefined>(cartao: Known) =>
  useAppSelector(
    ({ beneficiario: { cartoes } }) =>
      cartoes?.find(({ numero }) => numero === cartao?.numero) ?? cartao,
  );

export const beneficiarioSlices = { beneficiario: { reducer: slice.reducer } };

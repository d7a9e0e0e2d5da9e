import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Cartao } from '@/core/member';
import { clock } from '@/platform/clock';

/** A short code that proves the card at a provider's desk, for a while. */
export interface TokenCartao {
  token?: string;
  /** Milliseconds. */
  tempoExpiracao?: number;
  /** Lifetime after a face check; it wins over `tempoExpiracao`. */
  expiracaoPositivacaoMinutos?: number;
  positivacaoFacial?: boolean;
  cadastroRealizado?: boolean;
  /** A date in memory, its text after a restart. */
  dataExpiracao?: Date | string;
}

export interface CartaoBloqueado {
  numero: string;
  nome: string;
  motivoBloqueio?: string;
  protocolo?: string;
  validade?: string;
}

export interface CompartilhamentoCartao {
  [field: string]: unknown;
}

/** A card seen through somebody else's access code. */
export interface CartaoCompartilhado {
  cartao?: Cartao;
  expiracao?: number;
  cpf?: string;
  codigoAcesso?: string;
}

declare module '@/core/store' {
  interface StateTree {
    cartaoVirtual: { token: Record<string, TokenCartao | undefined> };
    cartoesBloqueados: CartaoBloqueado[];
    compartilhamentoCartao: CompartilhamentoCartao;
    cartaoCompartilhado: CartaoCompartilhado;
  }
}

const MINUTE = 60_000;

function expiryOf({ expiracaoPositivacaoMinutos, tempoExpiracao }: TokenCartao) {
  const lifetime = expiracaoPositivacaoMinutos
    ? expiracaoPositivacaoMinutos * MINUTE
    : tempoExpiracao;
  return lifetime ? new Date(clock.now() + lifetime) : undefined;
}

const cartaoVirtual = createSlice({
  name: 'cartaoVirtual',
  initialState: { token: {} as Record<string, TokenCartao | undefined> },
  reducers: {
    token: {
      prepare: (cartao: string, token: TokenCartao) => ({
        payload: { cartao, token: { ...token, dataExpiracao: expiryOf(token) } },
      }),
      reducer(state, { payload }: PayloadAction<{ cartao: string; token: TokenCartao }>) {
        state.token[payload.cartao] = payload.token;
      },
    },
    clearCartaoTokens: () => ({ token: {} }),
  },
});

const cartoesBloqueados = createSlice({
  name: 'cartoesBloqueados',
  initialState: [] as CartaoBloqueado[],
  reducers: {
    setCartoesBloqueados: (_, { payload }: PayloadAction<CartaoBloqueado[]>) => [...payload],
  },
});

const compartilhamentoCartao = createSlice({
  name: 'compartilhamentoCartao',
  initialState: {} as CompartilhamentoCartao,
  reducers: {
    setCompartilhamento: (state, { payload }: PayloadAction<CompartilhamentoCartao>) => ({
      ...state,
      ...payload,
    }),
  },
});

const cartaoCompartilhado = createSlice({
  name: 'compartilhamentoCartao',
  initialState: {} as CartaoCompartilhado,
  reducers: {
    setCartaoCompartilhado: (_, { payload }: PayloadAction<CartaoCompartilhado>) => payload,
  },
});

export const { token, clearCartaoTokens } = cartaoVirtual.actions;
export const { setCartoesBloqueados } = cartoesBloqueados.actions;
export const { setCompartilhamento } = compartilhamentoCartao.actions;
export const { setCartaoCompartilhado } = cartaoCompartilhado.actions;

export const cardReducers = {
  cartaoVirtual: cartaoVirtual.reducer,
  cartoesBloqueados: cartoesBloqueados.reducer,
  compartilhamentoCartao: compartilhamentoCartao.reducer,
  cartaoCompartilhado: cartaoCompartilhado.reducer,
};

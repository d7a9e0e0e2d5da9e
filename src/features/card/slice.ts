import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Received } from '@/core/maybe';
import { MINUTE } from '@/core/util/durations';
import { clock } from '@/platform/clock';

/** A short code that proves the card at a provider's desk, for a while. */
export type TokenCartao = Received<{
  /** Absent where none could be had: the card stands by for a new try. */
  token?: string;
  /** Why it was refused. */
  motivo?: string;
  /** Milliseconds. */
  tempoExpiracao?: number;
  /** Lifetime after a face check; it wins over `tempoExpiracao`. */
  expiracaoPositivacaoMinutos?: number;
  positivacaoFacial?: boolean;
  cadastroRealizado?: boolean;
  /** When it ends, as ISO text. Without it the card has no valid token. */
  dataExpiracao?: string;
}>;

/** What waits for the member in card sharing. */
export type CompartilhamentoCartao = Received<{
  novoCompartilhamento?: boolean;
  novaSolicitacao?: boolean;
}>;

/** What last opened somebody else's card before sign-in. */
export interface CartaoCompartilhado {
  cpf?: string;
  codigoAcesso?: string;
}

/** Until when a contract sees a card that was shared with it for a while. */
interface AcessoTemporario {
  usuario?: number;
  numero: string;
  /** Milliseconds since the epoch. */
  fim: number;
}

interface CartaoVirtualState {
  /** By card number. */
  token: Record<string, TokenCartao | undefined>;
}

declare module '@/core/store' {
  interface StateTree {
    cartaoVirtual: CartaoVirtualState;
    /** Card numbers. */
    cartoesBloqueados: string[];
    compartilhamentoCartao: CompartilhamentoCartao;
    cartaoCompartilhado: CartaoCompartilhado;
    acessosTemporarios: AcessoTemporario[];
  }
}

function expiryOf({ expiracaoPositivacaoMinutos, tempoExpiracao }: TokenCartao) {
  const lifetime = expiracaoPositivacaoMinutos
    ? expiracaoPositivacaoMinutos * MINUTE
    : Number(tempoExpiracao);
  return lifetime ? new Date(clock.now() + lifetime).toISOString() : undefined;
}

interface Stored {
  cartao: string;
  token: TokenCartao;
}

const noTokens: CartaoVirtualState = { token: {} };

const cartaoVirtual = createSlice({
  name: 'cartaoVirtual',
  initialState: noTokens,
  reducers: {
    /** Stores a card's new token; without one the card has no valid token any more. */
    token: {
      prepare: ({ cartao, token = {} }: { cartao: string; token?: TokenCartao }) => ({
        payload: { cartao, token: { ...token, dataExpiracao: expiryOf(token) } },
      }),
      reducer(state, { payload }: PayloadAction<Stored>) {
        state.token[payload.cartao] = payload.token;
      },
    },
    clearCartaoTokens: () => noTokens,
  },
});

const cartoesBloqueados = createSlice({
  name: 'cartoesBloqueados',
  initialState: [] as string[],
  reducers: {
    setCartoesBloqueados: (_, { payload }: PayloadAction<string[]>) => [...payload],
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
  name: 'cartaoCompartilhado',
  initialState: {} as CartaoCompartilhado,
  reducers: {
    setCartaoCompartilhado: (_, { payload }: PayloadAction<CartaoCompartilhado>) => payload,
  },
});

const acessosTemporarios = createSlice({
  name: 'acessosTemporarios',
  initialState: [] as AcessoTemporario[],
  reducers: {
    /** Without `fim` the card has no end to wait for any more. */
    setFimDoAcesso(
      state,
      { payload }: PayloadAction<Omit<AcessoTemporario, 'fim'> & { fim?: number }>,
    ) {
      const { usuario, numero, fim } = payload;
      const others = state.filter((each) => each.usuario !== usuario || each.numero !== numero);
      return fim ? [...others, { usuario, numero, fim }] : others;
    },
  },
});

export const { token, clearCartaoTokens } = cartaoVirtual.actions;
export const { setCartoesBloqueados } = cartoesBloqueados.actions;
export const { setCompartilhamento } = compartilhamentoCartao.actions;
export const { setCartaoCompartilhado } = cartaoCompartilhado.actions;
export const { setFimDoAcesso } = acessosTemporarios.actions;

export const cardSlices = {
  // A token is its card's, whichever contract shows that card.
  cartaoVirtual: { reducer: cartaoVirtual.reducer, owner: 'login' },
  cartoesBloqueados: { reducer: cartoesBloqueados.reducer },
  compartilhamentoCartao: { reducer: compartilhamentoCartao.reducer },
  // Another person's CPF and access code.
  cartaoCompartilhado: { reducer: cartaoCompartilhado.reducer, saved: false },
  // The time runs on while another contract is in use.
  acessosTemporarios: { reducer: acessosTemporarios.reducer, owner: 'login' },
} as const;

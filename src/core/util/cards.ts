import type { Maybe } from '@/core/maybe';
import { getState } from '@/core/store';

export const fetchCartaoObject = (numero: Maybe<string>) =>
  getState().beneficiario.cartoes?.find((cartao) => cartao.numero === numero);

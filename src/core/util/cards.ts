import { getState } from '@/core/store';

export const fetchCartaoObject = (numero: string) =>
  getState().beneficiario.cartoes?.find((cartao) => cartao.numero === numero);

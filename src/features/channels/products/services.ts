import { addressOf, apiClient, type Outcome, service, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import type { ProdutoBeneficiario } from './records';

export const GET_PRODUTOS_URL = '/singular/app/v1/produtos/beneficiario/{cartao}';

/** Without a card there are none. */
export const getProdutos = service(
  GET_PRODUTOS_URL,
  async (url, cartao: Maybe<string>): Promise<Outcome<ProdutoBeneficiario[]>> =>
    cartao ? apiClient.list<ProdutoBeneficiario>({ url, vars: { cartao } }) : success([]),
);

/** The address of a product's photo. */
export const getFotoProduto = (file: string) =>
  addressOf(`/singular/app/v1/produtos/foto?file=${encodeURIComponent(file)}`);

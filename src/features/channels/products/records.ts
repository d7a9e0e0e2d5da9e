import type { Received } from '@/core/maybe';

export type InformacaoProduto = Received<{
  telefone?: string;
  /** HTML about what the product covers. */
  textoPadrao?: string;
  /** File name of its photo. */
  imagem?: string;
}>;

/** What covers a card, as registered at the national regulator of health plans. */
export type ProdutoBeneficiario = Received<{
  nome?: string;
  registroANS?: string;
  parametrosProduto?: InformacaoProduto[];
}>;

/** Only the first details count. Without any, the product has no page. */
export const informacaoOf = ({ parametrosProduto }: ProdutoBeneficiario) => parametrosProduto?.[0];

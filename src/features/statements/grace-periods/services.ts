/*
 * Asks for the grace periods of one procedure on one card.
 */
import { apiClient, service } from '@/core/http';
import type { Maybe, Received } from '@/core/maybe';

/** When the grace period of one procedure ends. */
export type Carencia = Received<{
  evento?: string;
  descricao?: string;
  /** "YYYYMMDD" */
  carencia?: string;
  dataConsulta?: string;
}>;

/**
 * The table is a path segment of its own, added only when there is one; a null, missing or empty
 * tabela leaves the path ending at the code.
 */
export const getConsultarCarencia = service(
  'beneficiario/app/v1/beneficiarios/{cartao}/carencia/{codigo}',
  (url, cartao: string, codigo: string, tabela?: Maybe<string>) =>
    apiClient.list<Carencia>(
      { url: tabela ? `${url}/{tabela}` : url, vars: { cartao, codigo, tabela } },
      { orRecord: true },
    ),
);

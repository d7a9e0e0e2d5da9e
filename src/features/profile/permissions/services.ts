import { apiClient, type Reporting, service } from '@/core/http';
import type { Received } from '@/core/maybe';
import type { Configuracao } from '@/core/member';

export type TermoPermissao = Received<{
  id: number;
  titulo?: string;
  /** Markup. */
  termo?: string;
}>;

/** What a holder accepts to let their dependants in. Not every cooperative has one. */
export const carregarTermoPermissaoTitular = service(
  '/singular/app/v1/termo-consentimento/permissao-acesso-titular',
  (url, reporting: Reporting = {}) =>
    apiClient.get<TermoPermissao | undefined>(url, { ...reporting, expects: 'nothing' }),
);

export const setConfiguracoes = service(
  '/beneficiario/app/v1/configuracoes',
  (url, { configuracao, valor }: Configuracao) =>
    apiClient.post(url, { data: { configuracao, valor }, expects: 200, hideSupport: true }),
);

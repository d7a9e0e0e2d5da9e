import { apiClient, type Reporting, service } from '@/core/http';
import type { Received } from '@/core/maybe';

/** How many of the member's requests wait for a photo or an answer of theirs. */
export const getQuantidadeSolicitacoesComPendencia = service(
  '/autorizacao/app/v1/solicitacoes/quantidade/pendentes',
  (url) => apiClient.get<{ quantidadeSolicitacoesComPendencia?: number }>(url, { quiet: true }),
);

export type SolicitacaoAlterada = Received<{
  protocolo?: string;
  situacao?: string;
  situacaoDescricao?: string;
  solicitante?: string;
}>;

/** The requests whose situation has changed since the member was last told. */
export const getAutorizacoesStatus = service(
  'autorizacao/app/v1/solicitacoes/home',
  (url, reporting: Reporting = {}) =>
    apiClient.get<SolicitacaoAlterada[]>(url, { ...reporting, ifEmpty: [] }),
);

export const confirmLeituraPopupGuiaStatus = service(
  'autorizacao/app/v1/solicitacoes/desmarcar/home',
  (url) => apiClient.patch(url, { expects: 'nothing' }),
);

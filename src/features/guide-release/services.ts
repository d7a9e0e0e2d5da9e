import { apiClient, service } from '@/core/http';

/** How many of the member's requests wait for a photo or an answer of theirs. */
export const getQuantidadeSolicitacoesComPendencia = service(
  '/autorizacao/app/v1/solicitacoes/quantidade/pendentes',
  (url) => apiClient.get<{ quantidadeSolicitacoesComPendencia?: number }>(url, { quiet: true }),
);

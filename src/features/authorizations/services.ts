import { apiClient, service } from '@/core/http';
import type { Received } from '@/core/maybe';

export const Situacao = {
  AUTORIZADA: '1',
  EM_ANALISE: '2',
  NEGADA: '3',
  PENDENTE: '4',
  PENDENTE_OUTRO: '5',
  CANCELADA: '6',
  PARCIALMENTE_AUTORIZADA: '7',
} as const;

/** How many authorizations are in one situation. */
export type ResumoSituacao = Received<{ situacao?: string; situacaoDesc?: string; qtde?: number }>;

export const getResumoAutorizacao = service(
  'autorizacao/app/v1/autorizacoes/{cartao}/resumo',
  (url, cartao: string) =>
    apiClient.get<{ resumo?: ResumoSituacao[]; quantDias?: number }>(
      { url, vars: { cartao } },
      { quiet: true },
    ),
);

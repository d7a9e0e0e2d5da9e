import { PAGE_SIZE } from '@/core/config';
import { apiClient, service } from '@/core/http';
import { positionWhileMemberStays } from '@/core/location';
import type { Received } from '@/core/maybe';
import { proofOfReading } from '@/core/util/reading';
import { notificacoes } from './topics';

export type NotificacaoPush = Received<{
  id?: number;
  idNotificacao?: number;
  titulo?: string;
  mensagem?: string;
  tsCadastro?: string;
  lida?: boolean;
  /** What it is about; a plain notice has none. */
  funcionalidadePush?: string;
  /** For the screen that it opens. */
  params?: object;
}>;

export const getNotificacoes = service(
  '/notificacao-push/app/v1/notificacao-push/beneficiario',
  (url, page: number) =>
    apiClient.list<NotificacaoPush>(url, { params: { page, limit: PAGE_SIZE } }),
);

/** Notifications that the member hasn't read. */
export const getQuantidadeNotificacoesNaoLidas = service(
  '/notificacao-push/app/v1/notificacao-push/beneficiario/count',
  (url) => apiClient.get<Received<{ quantidade?: number }>>(url, { quiet: true }),
);

/** A reading has a place, when the phone knows where it is. */
export const setNotificacaoLida = service(
  'notificacao-push/app/v1/notificacao-push/beneficiario/lida/{id}',
  async (url, id: number | string) =>
    apiClient.get(
      { url, vars: { id } },
      { params: proofOfReading(await positionWhileMemberStays()), expects: 'nothing', quiet: true },
    ),
  { changes: notificacoes },
);

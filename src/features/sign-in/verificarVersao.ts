import { APP } from '@/core/config';
import { apiClient, service } from '@/core/http';
import type { Received } from '@/core/maybe';

export type VersionAnswer = Received<{
  /** Only true means that the installed version may stay. */
  ok?: boolean;
  linkDownload?: string;
}>;

// Apart from the other services: it is asked at every start, before any of them is needed.
export const verificarVersao = service(
  'seguranca/verificar-versao/beneficiario',
  (url, plataforma: string, versao: string) =>
    apiClient.ask<VersionAnswer>(url, {
      data: { plataforma, versao, app: APP },
      // Nothing is said against it.
      ifEmpty: { ok: true },
      quiet: true,
    }),
);

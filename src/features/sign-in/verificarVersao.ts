import { APP } from '@/core/config';
import { apiClient, service } from '@/core/http';

export interface VersionAnswer {
  /** Only true means that the installed version may stay. */
  ok?: boolean;
  linkDownload?: string;
}

// Apart from the other services: it is asked at every start, before any of them is needed.
export const verificarVersao = service(
  'seguranca/verificar-versao/beneficiario',
  (url, plataforma: string, versao: string) =>
    apiClient.post<VersionAnswer>(url, {
      data: { plataforma, versao, app: APP },
      hideSupport: true,
    }),
);

import { apiClient, type RequestOptions, saysOk, service } from '@/core/http';
import type { Received } from '@/core/maybe';

export type ResStatusCartao = Received<{
  /** The card's record may be read by those who treat its holder. */
  consentimento?: boolean;
  /** What is consented to, as HTML. */
  termo?: string;
}>;

type HideSupport = RequestOptions['hideSupport'];

export const getResStatus = service(
  '/singular/app/v1/res/{numeroCartao}/status',
  (url, numeroCartao: string, hideSupport?: HideSupport) =>
    apiClient.get<ResStatusCartao>({ url, vars: { numeroCartao } }, { hideSupport }),
);

export const consentirRes = service(
  '/singular/app/v1/res/{numeroCartao}/autorizar',
  (url, numeroCartao: string, hideSupport?: HideSupport) =>
    apiClient.post<{ ok?: boolean }>(
      { url, vars: { numeroCartao } },
      { expects: saysOk, ifLost: 'again', hideSupport },
    ),
);

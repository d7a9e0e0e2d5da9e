import { apiClient, service } from '@/core/http';
import type { Received } from '@/core/maybe';
import { isWeb } from '@/platform/schemes';

type LinkReembolso = Received<{
  /** Signs the member in at the partner's. */
  link?: string;
  /** Why there is no link; `message` is plain text and may hold addresses. */
  textoExplicativo?: string;
  message?: string;
}>;

/** One without a page to open or a word to read is no answer. */
export const getLinkReembolso = service(
  '/beneficiario/app/v1/reembolso-truv/{numeroCartao}/consultar-paciente',
  (url, numeroCartao: string) =>
    apiClient.get<LinkReembolso>(
      { url, vars: { numeroCartao } },
      {
        hideSupport: true,
        expects: ({ link, textoExplicativo, message }) =>
          link ? isWeb(link) : textoExplicativo || message,
      },
    ),
);

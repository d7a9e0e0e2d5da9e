import { apiClient, service } from '@/core/http';
import { isWeb } from '@/platform/schemes';

/** An answer without an address of the web is no answer. */
const isAddress = (address: unknown) => typeof address === 'string' && isWeb(address);

/** The address signs the member in at the partner's, so it is asked for at each visit. */
export const getUrlPsicologiaViva = service(
  'beneficiario/app/v1/psicologia-viva/login/sso',
  (url) => apiClient.get<{ url: string }>(url, { expects: (body) => isAddress(body.url) }),
);

export const getUrlCorretora = service('singular/app/v1/singulares/corretora', (url) =>
  apiClient.get<string>(url, { isText: true, expects: isAddress }),
);

export const getLinkConexa = service(
  '/beneficiario/app/v1/conexa/{numeroCartao}/consultar-paciente',
  (url, numeroCartao: string) =>
    apiClient.get<{ link: string; textoExplicativo?: string }>(
      { url, vars: { numeroCartao } },
      { hideSupport: true, expects: ({ link }) => isAddress(link) },
    ),
);

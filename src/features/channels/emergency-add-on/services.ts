import { VIACEP_URL } from '@/core/config';
import { apiClient, service } from '@/core/http';
import type { Received } from '@/core/maybe';

/** The offer of emergency care at an address. */
export type SosCorviaParams = Received<{
  preco?: number | string;
  titulo?: string;
  /** HTML. */
  descricao?: string;
}>;

export const GET_SOS_CORVIA_PARAMS = 'beneficiario/app/v1/sos-corvia';

const NOT_DESCRIBED: SosCorviaParams = {};

/** Without content there is an offer all the same; an empty body is none. */
export const getSosCorviaParams = service(GET_SOS_CORVIA_PARAMS, (url) =>
  apiClient.get<SosCorviaParams>(url, {
    ifEmpty: NOT_DESCRIBED,
    // The page says so itself.
    hideToast: true,
    expects: (offer, status) =>
      typeof offer === 'object' && status === (offer === NOT_DESCRIBED ? 204 : 200),
  }),
);

export type EnderecoViaCep = Received<{
  /** Empty where the code covers a whole town. */
  logradouro?: string;
  localidade?: string;
  uf?: string;
  cep?: string;
  /** There is no such code. */
  erro?: boolean | string;
}>;

/** Asks a public service, which learns nothing of the member. */
export const getAddressByCep = service('/ws/{cep}/json/', (url, cep: string) =>
  apiClient.get<EnderecoViaCep>(
    { url: `${VIACEP_URL}${url}`, vars: { cep } },
    { hideSupport: true, clientConfig: { headers: { Authorization: null } } },
  ),
);

/** The cooperative calls whoever has registered an interest. */
export const postContratacao = service(
  GET_SOS_CORVIA_PARAMS,
  (url, { logradouro, localidade, uf, cep }: EnderecoViaCep) =>
    apiClient.post(url, {
      data: { logradouro: [logradouro, localidade, uf].map((part) => part ?? '').join(' - '), cep },
      expects: 'nothing',
      ifLost: 'unknown',
      ifUnknown: 'Não sabemos se o seu pedido chegou. Você pode enviá-lo novamente.',
    }),
);

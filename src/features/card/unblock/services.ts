import { apiClient, service } from '@/core/http';
import type { Position } from '@/core/location';
import type { Received } from '@/core/maybe';
import { getState } from '@/core/store';
import { identityPhoto } from '@/core/util/identityPhoto';
import type { DadosCadastro, ValoresCadastro } from '@/features/requests/registration';

export type CartaoBloqueado = Received<{
  numero?: string;
  nome?: string;
  motivoBloqueio?: string;
  protocolo?: string;
  validade?: string;
}>;

export const getListaCartaoBloqueado = service(
  '/beneficiario/app/v1/cartoes/bloqueados/{cartao}',
  (url, quiet?: boolean) =>
    apiClient.get<CartaoBloqueado[]>(
      { url, vars: { cartao: getState().beneficiario.usuario?.cartao } },
      { expects: Array.isArray, hideSupport: true, quiet },
    ),
);

/** Title and message for the member. */
export type Desbloqueio = Received<{ situacaoDesc?: string; mensagemProtocolo?: string }>;

/** What came of the wish to unblock a card. Several of these may be there at once. */
export type RespostaDesbloqueio = Received<{
  desbloqueio?: Desbloqueio & { cartaoDesbloqueado?: boolean };
  /** Data to confirm first. */
  dadosDesbloqueio?: DadosCadastro;
  /** A change of registration data that stands in the way. */
  dadosCadastro?: DadosCadastro;
  cadastroRealizado?: boolean;
}>;

/** Unblocks a card, or tells what the member has to do first. */
export const getDesbloqueioConfig = service(
  '/beneficiario/app/v1/desbloqueio',
  (url, numero: string) => apiClient.post<RespostaDesbloqueio>(url, { data: { numero } }),
);

/** Unblocks a card with the registration data that the member has confirmed. */
export const alteracaoCadastralCustomizadaDesbloquearCartao = service(
  '/beneficiario/app/v2/cartoes/desbloqueio',
  (url, data: ValoresCadastro) => apiClient.post<Desbloqueio>(url, { data }),
);

/** Unblocks a card for a member whose face is on the photo. */
export const postPositivacaoDesbloqueio = service(
  '/positivacao/app/v1/positivacao/beneficiario/atendimento/desbloqueio-cartao',
  async (url, numero: string, foto: string, position?: Position) =>
    apiClient.post<RespostaDesbloqueio>(url, {
      data: {
        positivacaoBeneficiarioDto: await identityPhoto(foto, position),
        desbloqueioCartaoRequestDto: { numero },
      },
      quiet: true,
    }),
);

import { apiClient, service } from '@/core/http';
import type { Position } from '@/core/location';
import type { Received } from '@/core/maybe';
import { getState } from '@/core/store';
import { identityPhoto } from '@/core/util/identityPhoto';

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

/** What came of the wish to unblock a card. Several of these may be there at once. */
export type RespostaDesbloqueio = Received<{
  desbloqueio?: {
    cartaoDesbloqueado?: boolean;
    situacaoDesc?: string;
    mensagemProtocolo?: string;
  };
  /** Data to confirm first. */
  dadosDesbloqueio?: object;
  /** A change of registration data that stands in the way. */
  dadosCadastro?: { situacao?: number; solicitacaoAnalise?: object; nome?: string };
  cadastroRealizado?: boolean;
}>;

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

import { atNoon, digitsOf } from '@/core/format';
import {
  apiClient,
  type IfLost,
  type Outcome,
  saysYes,
  seenIn,
  service,
  success,
} from '@/core/http';
import type { Position } from '@/core/location';
import type { Maybe, Received } from '@/core/maybe';
import { withRecord } from '@/core/session';
import { getState } from '@/core/store';
import { identityPhoto } from '@/core/util/identityPhoto';
import { cadastros } from '@/features/requests';
import type { DadosCadastro, ValoresCadastro } from '@/features/requests/registration';
import { bloqueios } from '../topics';

export type CartaoBloqueado = Received<{
  numero?: string;
  nome?: string;
  motivoBloqueio?: string;
  protocolo?: string;
  validade?: string;
}>;

export const getListaCartaoBloqueado = service(
  '/beneficiario/app/v1/cartoes/bloqueados/{cartao}',
  async (url, quiet?: boolean): Promise<Outcome<CartaoBloqueado[]>> => {
    const { cartao } = getState().beneficiario.usuario ?? {};
    // A login without a card, or with its cooperative's code alone, has none that could be blocked.
    if (digitsOf(cartao).length < 16) return success([]);
    return apiClient.list<CartaoBloqueado>({ url, vars: { cartao } }, { hideSupport: true, quiet });
  },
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

export const isUnblocked = ({ desbloqueio }: RespostaDesbloqueio) =>
  saysYes(desbloqueio?.cartaoDesbloqueado);

/** Answers in the back end's place for a card that has left the list. */
const ifUnblocked = <T>(numero: Maybe<string>, answer: T): IfLost<T> =>
  numero
    ? seenIn(
        () => getListaCartaoBloqueado(),
        (blocked) => !blocked.some((each) => each.numero === numero) && answer,
      )
    : 'unknown';

/** Unblocks a card, or tells what the member has to do first. */
export const getDesbloqueioConfig = service(
  '/beneficiario/app/v1/desbloqueio',
  (url, numero: string) =>
    withRecord(
      apiClient.post<RespostaDesbloqueio>(url, {
        data: { numero },
        ifLost: ifUnblocked(numero, { desbloqueio: { cartaoDesbloqueado: true } }),
      }),
    ),
  { changes: bloqueios },
);

/** Unblocks a card with the registration data that the member has confirmed. */
export const alteracaoCadastralCustomizadaDesbloquearCartao = service(
  '/beneficiario/app/v2/cartoes/desbloqueio',
  (url, { nascimento, ...data }: ValoresCadastro) =>
    withRecord(
      apiClient.post<Desbloqueio>(url, {
        data: { ...data, nascimento: atNoon(nascimento) },
        ifLost: ifUnblocked(data.numero, {}),
      }),
    ),
  { changes: [bloqueios, cadastros] },
);

/** Unblocks a card for a member whose face is on the photo. */
export const postPositivacaoDesbloqueio = service(
  '/positivacao/app/v1/positivacao/beneficiario/atendimento/desbloqueio-cartao',
  async (url, numero: string, foto: string, position?: Position) =>
    withRecord(
      apiClient.post<RespostaDesbloqueio>(url, {
        data: {
          positivacaoBeneficiarioDto: await identityPhoto(foto, position),
          desbloqueioCartaoRequestDto: { numero },
        },
        ifLost: ifUnblocked(numero, {
          desbloqueio: { cartaoDesbloqueado: true },
          cadastroRealizado: true,
        }),
        // Each try has a photo of its own.
        same: numero,
        quiet: true,
      }),
    ),
  { changes: bloqueios },
);

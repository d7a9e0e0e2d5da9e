import type { Dia } from '@/core/format';
import { apiClient, asApp, type Reporting, seenIn, service } from '@/core/http';
import type { Position } from '@/core/location';
import type { Beneficiario, Cartao } from '@/core/member';
import { getBeneficiario, learnIfRefused, withRecord } from '@/core/session';
import { identityPhoto } from '@/core/util/identityPhoto';
import type { TokenCartao } from './slice';
import { bloqueios } from './topics';

/** A plain token is issued wherever the member is, but the back end wants the fields. */
const NOWHERE = { lat: null, lng: null, precisao: null };

const hasToken = ({ token }: TokenCartao) => token;

export const getToken = service(
  'cartaovirtual/app/v1/cartoes/token/{cartao}',
  (url, cartao: string, hideToast?: Reporting['hideToast']) =>
    // Its owner may have withdrawn the card.
    learnIfRefused(
      apiClient.post<TokenCartao>(
        { url, vars: { cartao } },
        { data: NOWHERE, expects: hasToken, ifLost: 'again', hideSupport: true, hideToast },
      ),
    ),
);

/** For a card seen through an access code, while nobody is signed in. */
export const getTokenCartaoCompartilhado = service(
  'beneficiario/private/v1/cartao/virtual/token/{cartao}',
  (url, cartao: string, hideToast?: Reporting['hideToast']) =>
    apiClient.post<TokenCartao>(
      { url, vars: { cartao } },
      {
        data: NOWHERE,
        expects: hasToken,
        ifLost: 'again',
        hideSupport: true,
        hideToast,
        clientConfig: asApp,
      },
    ),
);

/** Issues a token for a member whose face is on the photo. */
export const getTokenPositivacao = service(
  'positivacao/app/v1/positivacao/beneficiario/atendimento/token/{cartao}',
  async (url, cartao: string, foto: string, geolocalizacao?: Position) =>
    apiClient.post<TokenCartao>(
      { url, vars: { cartao } },
      {
        data: await identityPhoto(foto, geolocalizacao),
        expects: hasToken,
        ifLost: 'again',
        quiet: true,
      },
    ),
);

/** Whether a record has that card. */
export const holding =
  (wanted: string) =>
  ({ cartoes }: Beneficiario) =>
    cartoes?.some(({ numero }) => numero === wanted) === true;

/** Takes an additional card off the login. */
export const deleteCartao = service(
  'beneficiario/app/v1/beneficiarios/{cartao}/cartao-adicional/{cartaoAdicional}',
  (url, cartao: string, cartaoAdicional: string) =>
    withRecord(
      apiClient.delete(
        { url, vars: { cartao, cartaoAdicional } },
        {
          expects: 204,
          ifLost: seenIn(getBeneficiario, (now) => !holding(cartaoAdicional)(now)),
        },
      ),
      { says: (now) => !holding(cartaoAdicional)(now) },
    ),
);

export interface CartaoAdicional {
  cartao: string;
  validade: Dia;
  cpf: string;
  celular: string;
  /** The card's holder knows of it. */
  termo: boolean;
}

/** The card belongs to a member of the same contract, who has to share it. */
export const PRECISA_COMPARTILHAR = 'SEG-48';
const needsSharing = (code: string) => code === PRECISA_COMPARTILHAR;

const addingCard = (path: string) =>
  service(
    path,
    (url, cartao: CartaoAdicional, canShare: boolean) =>
      withRecord(
        apiClient.post<{ cartoes?: Cartao[] }>(url, {
          data: cartao,
          ifLost: seenIn(getBeneficiario, (now) => holding(cartao.cartao)(now) && now),
          hideSupport: needsSharing,
          hideToast: (code) => canShare && needsSharing(code),
        }),
        { says: holding(cartao.cartao) },
      ),
    // It may come blocked.
    { changes: bloqueios },
  );

export const adicionarCartao = addingCard('seguranca/app/v2/cartoes/cartao-adicional');
export const solicitarCartaoVirtual = addingCard(
  '/seguranca/app/v2/cartoes/solicitacao-cartao-adicional',
);

export const realizaDownloadCartaoPDF = service(
  '/beneficiario/app/v1/cartoes/{numeroCartao}/download',
  (
    url,
    numeroCartao: string,
    position: Position | undefined,
    dispositivo: string,
    compartilhamentoArquivo: boolean,
  ) =>
    apiClient.ask<ArrayBuffer>(
      { url, vars: { numeroCartao } },
      {
        data: { ...position, dispositivo, compartilhamentoArquivo },
        hideSupport: true,
        clientConfig: { responseType: 'arraybuffer' },
      },
    ),
);

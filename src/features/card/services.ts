import type { Dia } from '@/core/format';
import {
  addressOf,
  apiClient,
  asApp,
  download,
  type Reporting,
  replaceFields,
  seenIn,
  service,
} from '@/core/http';
import type { Position } from '@/core/location';
import type { Beneficiario, Cartao } from '@/core/member';
import { getBeneficiario } from '@/core/session';
import { getState } from '@/core/store';
import { identityPhoto } from '@/core/util/identityPhoto';
import { files } from '@/platform/files';
import type { TokenCartao } from './slice';

/** A plain token is issued wherever the member is, but the back end wants the fields. */
const NOWHERE = { lat: null, lng: null, precisao: null };

const hasToken = ({ token }: TokenCartao) => token;

export const getToken = service(
  'cartaovirtual/app/v1/cartoes/token/{cartao}',
  (url, cartao: string, hideToast?: Reporting['hideToast']) =>
    apiClient.post<TokenCartao>(
      { url, vars: { cartao } },
      { data: NOWHERE, expects: hasToken, ifLost: 'again', hideSupport: true, hideToast },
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

const holds = ({ cartoes }: Beneficiario, wanted: string) =>
  cartoes?.some(({ numero }) => numero === wanted) === true;

/** Takes an additional card off the login. */
export const deleteCartao = service(
  'beneficiario/app/v1/beneficiarios/{cartao}/cartao-adicional/{cartaoAdicional}',
  (url, cartao: string, cartaoAdicional: string) =>
    apiClient.delete(
      { url, vars: { cartao, cartaoAdicional } },
      {
        expects: 204,
        ifLost: seenIn(getBeneficiario, (now) => !holds(now, cartaoAdicional)),
      },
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
  service(path, (url, cartao: CartaoAdicional, canShare: boolean) =>
    apiClient.post<{ cartoes?: Cartao[] }>(url, {
      data: cartao,
      ifLost: seenIn(getBeneficiario, (now) => holds(now, cartao.cartao) && now),
      hideSupport: needsSharing,
      hideToast: (code) => canShare && needsSharing(code),
    }),
  );

export const adicionarCartao = addingCard('seguranca/app/v2/cartoes/cartao-adicional');
export const solicitarCartaoVirtual = addingCard(
  '/seguranca/app/v2/cartoes/solicitacao-cartao-adicional',
);

const PHOTO = '/cartaovirtual/app/v1/cartoes/foto/{cartao}';

export const postFotoCartao = service(
  PHOTO,
  async (url, cartao: string, uri: string, type: string, name: string) => {
    const data = new FormData();
    data.append('foto', await files.forUpload({ uri, name, type }));
    return apiClient.post({ url, vars: { cartao } }, { data, expects: 'nothing', ifLost: 'again' });
  },
);

export const deleteFotoCartao = service(PHOTO, (url, cartao: string) =>
  apiClient.delete({ url, vars: { cartao } }, { expects: 'nothing', ifLost: 'again' }),
);

/** Fetches a card's photo to the phone. Whatever goes wrong, there is just no photo. */
export async function downloadFotoCartao(cartao?: string): Promise<string | undefined> {
  const own = getState().beneficiario.usuario?.cartao;
  if (!own || !cartao) return undefined;
  try {
    const address = addressOf(replaceFields(PHOTO, { cartao }));
    return await download(address, 'profile-photo', `${own}_${cartao}.png`);
  } catch {
    return undefined;
  }
}

export const realizaDownloadCartaoPDF = service(
  '/beneficiario/app/v1/cartoes/{numeroCartao}/download',
  (
    url,
    numeroCartao: string,
    position: Position | undefined,
    dispositivo: string,
    compartilhamentoArquivo: boolean,
  ) =>
    apiClient.post<ArrayBuffer>(
      { url, vars: { numeroCartao } },
      {
        data: { ...position, dispositivo, compartilhamentoArquivo },
        ifLost: 'again',
        hideSupport: true,
        clientConfig: { responseType: 'arraybuffer' },
      },
    ),
);

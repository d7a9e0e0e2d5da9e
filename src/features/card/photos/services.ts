import { addressOf, apiClient, download, keepAsker, replaceFields, service } from '@/core/http';
import { getState } from '@/core/store';
import { topic } from '@/core/topic';
import { files } from '@/platform/files';

const PHOTO = '/cartaovirtual/app/v1/cartoes/foto/{cartao}';

/** The photos of the member's cards. */
export const fotos = topic();

const change = (cartao: string) =>
  ({ expects: 'nothing', ifLost: 'again', sets: `foto ${cartao}` }) as const;

export const postFotoCartao = service(
  PHOTO,
  async (url, cartao: string, uri: string, type: string, name: string) => {
    const ask = keepAsker();
    const data = new FormData();
    data.append('foto', await files.forUpload({ uri, name, type }));
    return ask(() => apiClient.post({ url, vars: { cartao } }, { data, ...change(cartao) }));
  },
  { changes: fotos },
);

export const deleteFotoCartao = service(PHOTO, (url, cartao: string) =>
  apiClient.delete({ url, vars: { cartao } }, change(cartao)),
);

/** Each member's own, for a card may be seen by several. */
const nameOf = (own: string, cartao: string) => `${own}_${cartao}.png`;

/** Fetches a card's photo to the phone. Whatever goes wrong, there is just no photo. */
export async function downloadFotoCartao(cartao?: string): Promise<string | undefined> {
  const own = getState().beneficiario.usuario?.cartao;
  if (!own || !cartao) return undefined;
  try {
    const address = addressOf(replaceFields(PHOTO, { cartao }));
    return await download(address, 'profile-photo', nameOf(own, cartao));
  } catch {
    return undefined;
  }
}

/** Takes a card's photo off the phone. */
export async function removeFotoBaixada(cartao: string) {
  const own = getState().beneficiario.usuario?.cartao ?? '';
  const uri = await files.find('profile-photo', nameOf(own, cartao));
  if (uri) await files.remove(uri);
}

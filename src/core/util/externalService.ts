import { digitsOf } from '@/core/format';
import { getPosition } from '@/core/location';
import { getState } from '@/core/store';
import { clock } from '@/platform/clock';
import { withScheme } from '@/platform/schemes';

/** The only way by which a site in the app learns where the member is. */
const POSITION = '[GEOLOCALIZACAO]';

/** Fills an address that the cooperative set up with the data of the member who opens it. */
export async function urlServicoExterno(template: string) {
  const { usuario, singular } = getState().beneficiario;
  const now = clock.date().toISOString();
  const digits = digitsOf(now);
  const values = {
    NOME: usuario?.nome,
    EMAIL: usuario?.email,
    CORVIA: singular?.codigo,
    BENEFICIARIO: usuario?.cartao,
    TELEFONE: usuario?.celular,
    DATAHORA: now,
    DATA: digits.slice(0, 8),
    HORA: digits.slice(8, 12),
  };
  let address = template;
  for (const [name, value] of Object.entries(values))
    address = address.replaceAll(`[${name}]`, () => encodeURIComponent(value ?? ''));

  if (address.includes(POSITION)) {
    const here = await getPosition();
    address = address.replaceAll(POSITION, here ? `${here.lat},${here.lng}` : '');
  }
  return withScheme(await withDigests(address));
}

const DIGEST = /\[MD5\](.*?)\[\/MD5\]/gi;

/** Partners check that nobody changed the values: the digest covers them as they are sent. */
async function withDigests(address: string) {
  if (address.search(DIGEST) < 0) return address;
  const { md5 } = await import('js-md5');
  return address.replace(DIGEST, (_, text: string) => (text ? md5(text) : ''));
}

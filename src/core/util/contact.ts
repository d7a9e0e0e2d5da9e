import { digitsOf, joined } from '@/core/format';
import type { Maybe, Received } from '@/core/maybe';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { queryOf } from './query';

/** A place, and the ways to reach it. */
export type Endereco = Received<{
  enderecoSimples?: string;
  logradouro?: string;
  numero?: string | number;
  complemento?: string;
  bairro?: string;
  /** `codigo` is the city's IBGE code. */
  municipio?: { nome?: string; uf?: string; codigo?: number };
  /** Area code of both phones. */
  ddd?: string | number;
  fone1?: string | number;
  fone2?: string | number;
  dddWhats?: string | number;
  foneWhats?: string | number;
  email?: string;
  enderecoWeb?: string;
  homepage?: string;
  latitude?: number | string;
  longitude?: number | string;
  /** Ids of the specialties that a provider offers here. */
  especialidades?: number[];
}>;

/** A way to reach a place. Where there is none, a register may hold a blank, a dash or a 0. */
export const isGiven = <Contact extends string | number>(
  contact: Maybe<Contact>,
): contact is Contact => /[^\s0()-]/.test(String(contact ?? ''));

function addressText({ enderecoSimples, municipio, ...parts }: Endereco) {
  if (enderecoSimples) return `${enderecoSimples} `;
  const { logradouro, numero, complemento, bairro } = parts;
  const city = joined('/', municipio?.nome, municipio?.uf);
  return joined(' ', logradouro, numero, complemento, bairro, city);
}

/** Shows an address in the phone's maps, or on the web when there are none. */
export async function abrirEnderecoNoMapa(endereco?: Maybe<Endereco>) {
  if (!endereco) return;
  const point = `${Number(endereco.latitude) || 0},${Number(endereco.longitude) || 0}`;
  const query = encodeURIComponent(addressText(endereco));
  const scheme = device.os === 'ios' ? 'maps' : 'geo';
  const app = `${scheme}:${point}?q=${query}`;
  const web = `https://www.google.com/maps/@${point}?q=${query}`;
  await links.open((await links.canOpen(app, 'app')) ? app : web, 'app').catch(() => {});
}

interface Copies {
  cc?: string;
  bcc?: string;
}

/** Opens the composer of the member's e-mail app; rejects when there is none. */
export async function sendEmail(
  address?: Maybe<string>,
  subject?: Maybe<string>,
  body?: Maybe<string>,
  to: Copies = {},
) {
  if (!address) return;
  const parameters = queryOf({ subject, body, cc: to.cc, bcc: to.bcc });
  await links.open(`mailto:${address}${parameters && `?${parameters}`}`, 'text');
}

/** Only a number with its area code takes the trunk 0: 192, 4004-1234 and 0800 are dialled as is. */
const WITH_AREA_CODE = /^[1-9]\d{9,10}$/;

/** Opens the dialler, or the app of the link prefix given. Says whether one was there. */
export async function callPhone(number?: Maybe<string>, prefix?: string) {
  const digits = digitsOf(number);
  if (!digits) return false;
  const trunk = WITH_AREA_CODE.test(digits) ? '0' : '';
  const address = prefix ? prefix + digits : `tel:${trunk}${digits}`;
  try {
    await links.open(address, 'text');
    return true;
  } catch {
    return false;
  }
}

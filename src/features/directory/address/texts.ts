import { APP_NAME } from '@/core/config';
import { capitalizeFirstLetterOfWords, formataTelefone, joined } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { type Endereco, isGiven } from '@/core/util/contact';

export type Digits = Maybe<string | number>;

/** A phone as it is shown. Free numbers have no area code. */
export function formatTelefone(phone?: Digits, ddd?: Digits) {
  const number = String(phone ?? '');
  return number.startsWith('0800') ? number : formataTelefone(`${ddd ?? ''}${number}`);
}

export const doorOf = ({ logradouro, numero, complemento }: Endereco) =>
  joined('- ', joined(', ', logradouro, numero), complemento);

/** Streets are registered in capitals, which are hard to read. */
export function streetLine(endereco: Endereco) {
  const { bairro, municipio } = endereco;
  const place = joined(' - ', doorOf(endereco), joined(', ', bairro, municipio?.nome));
  return joined(' - ', capitalizeFirstLetterOfWords(place), municipio?.uf);
}

/** Nothing where the distance is unknown, or the member is there. */
export const distanceText = (km: Maybe<number>) =>
  km ? `${km.toFixed(2).replace('.', ',')}\u00a0km` : '';

function streetMessage({ logradouro, numero, complemento, bairro, municipio, ...rest }: Endereco) {
  const street = joined(' - ', joined(', ', logradouro, numero), complemento, bairro);
  const city = municipio ? `${joined(' / ', municipio.nome, municipio.uf)}\n\n` : '';
  const phones = [rest.fone1, rest.fone2].filter(isGiven);
  return `${street}\n${city}${phones.map((phone) => formatTelefone(phone, rest.ddd)).join('\n')}`;
}

function oneLineMessage({ enderecoSimples, fone1, fone2 }: Endereco) {
  const first = isGiven(fone1) ? `Telefones: \n${fone1}\n` : '';
  return `${enderecoSimples ?? ''}\n\n${first}${isGiven(fone2) ? fone2 : ''}`;
}

export function shareMessage(endereco: Endereco, isStreetForm: boolean, start = '') {
  const place = isStreetForm ? streetMessage(endereco) : oneLineMessage(endereco);
  const email = isGiven(endereco.email) ? ` - ${endereco.email}` : '';
  return `${start}${place}${email}\n\nEnviado pelo App ${APP_NAME}`;
}

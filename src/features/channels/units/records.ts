import type { Maybe, Received } from '@/core/maybe';
import type { Endereco } from '@/features/directory/address';

export type Unidade = Received<{
  nome?: string;
  subtitulo?: string;
  /** Of its marker on the map. */
  titulo?: string;
  endereco?: string;
  telefone1?: string;
  telefone2?: string;
  email?: string;
  url?: string;
  /** Latitude and longitude, with a comma between them. */
  coordenadas?: string;
  /** The cooperative that runs it. */
  codSingular?: string;
}>;

export function placeOf(coordenadas: Maybe<string>) {
  const [latitude, longitude] = (coordenadas ?? '').split(',');
  return { latitude, longitude };
}

/** The area code stays in the number, without the signs around it. */
const phoneOf = (telefone: Maybe<string>) =>
  telefone?.replace('(', '').replace(')', '').replace('-', '');

export const enderecoOf = (unidade: Unidade): Endereco => ({
  enderecoSimples: unidade.endereco,
  fone1: phoneOf(unidade.telefone1),
  fone2: phoneOf(unidade.telefone2),
  email: unidade.email,
  enderecoWeb: unidade.url,
  ...placeOf(unidade.coordenadas),
});

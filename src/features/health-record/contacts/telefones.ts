import { digitsOf } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import type { TelefoneContato } from './records';

/** The kinds that the form has a field for. */
export const TIPOS_TELEFONE = [
  { value: 'celular', label: 'Celular' },
  { value: 'fixo', label: 'Fixo' },
  { value: 'consultorio_outro', label: 'Consultório' },
];

/** Numbers by their kind. */
export type Numeros = Record<string, string | undefined>;

export const canBeCalled = ({ numero }: TelefoneContato) => digitsOf(numero) !== '';

/** Of two phones of a kind, the later one. */
export const numerosDe = (telefones: Maybe<TelefoneContato[]>): Numeros =>
  Object.fromEntries((telefones ?? []).map(({ tipo, numero }) => [tipo, numero ?? undefined]));

/** The phones with the form's numbers. Those that it doesn't show stay, and all keep their places. */
export function comNumeros(telefones: Maybe<TelefoneContato[]>, numeros: Numeros) {
  const phones = [...(telefones ?? [])];
  for (const { value: tipo } of TIPOS_TELEFONE) {
    const place = phones.findLastIndex((each) => each.tipo === tipo);
    const next = { ...phones[place], tipo, numero: numeros[tipo] };
    phones.splice(place < 0 ? phones.length : place, 1, next);
  }
  return phones;
}

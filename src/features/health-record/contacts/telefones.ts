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

/** The phones with the form's numbers. Those that it doesn't show stay as they are. */
export function comNumeros(telefones: Maybe<TelefoneContato[]>, numeros: Numeros) {
  const others = telefones ?? [];
  const shown = TIPOS_TELEFONE.map(({ value: tipo }) => {
    const telefone = others.findLast((each) => each.tipo === tipo);
    return { telefone, next: { ...telefone, tipo, numero: numeros[tipo] } };
  });
  const hidden = others.filter((each) => shown.every(({ telefone }) => telefone !== each));
  return [...shown.map(({ next }) => next), ...hidden];
}

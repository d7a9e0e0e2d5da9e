import { toDia } from '@/core/format';
import { clock } from '@/platform/clock';
import { type AtributoTimeline, isMedicao } from './atributos';
import { momentoEm } from './hours';
import type { NovoRegistro } from './records';
import { numberOf } from './values';

// biome-ignore lint/suspicious/noExplicitAny: each form has values of its own
type Values = Record<string, any>;

function valorDe(atributo: AtributoTimeline, { valor, valorMax, valorMin }: Values) {
  if (valorMax && valorMin) return [Number(valorMax), Number(valorMin)];
  // What an occurrence is called stays as it was written: "007" is no 7.
  return isMedicao(atributo) ? (numberOf(valor) ?? valor) : valor;
}

/** A record of what was entered in a form. Without an hour it has a day alone. */
export function toRegistro(atributo: AtributoTimeline, values: Values): NovoRegistro {
  const { dia, hour, valor, valorMax, valorMin, ...camposAtributo } = values;
  const day = dia || toDia(clock.date());
  return {
    atributo,
    data: hour ? momentoEm(day, hour).toISOString() : `${day}T00:00:00`,
    valor: valorDe(atributo, values),
    camposAtributo,
  };
}

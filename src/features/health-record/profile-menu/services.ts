import { keepAsker, type Outcome, success } from '@/core/http';
import {
  buscaTimeline,
  formataValorPorAtributo,
  numberOf,
  type RegistroTimeline,
} from '@/features/timeline';
import type { ComposicaoCorporal } from '../profile/slice';

/** What the body is made up of, in the order in which it is listed. */
export const MEDIDAS = [
  'altura',
  'peso',
  'circunferencia_abdominal',
  'circunferencia_quadril',
] as const;

function imcDe(peso: RegistroTimeline | undefined, altura: RegistroTimeline | undefined) {
  const kilograms = numberOf(peso?.valor);
  const centimetres = numberOf(altura?.valor);
  return kilograms && centimetres ? kilograms / (centimetres / 100) ** 2 : undefined;
}

/** The member's latest measures, all or none. */
export async function carregarComposicaoCorporal(): Promise<Outcome<ComposicaoCorporal>> {
  const ask = keepAsker();
  const latest: Partial<Record<string, RegistroTimeline>> = {};
  for (const atributo of MEDIDAS) {
    const outcome = await ask(() => buscaTimeline({ atributo, pageSize: 1 }, 0));
    if (!outcome.ok) return outcome;
    latest[atributo] = outcome.data.list?.[0];
  }
  const composicao: ComposicaoCorporal = {
    ...Object.fromEntries(MEDIDAS.map((each) => [each, formataValorPorAtributo(latest[each])])),
    // Also where there is none: the one before was of a measure that has been deleted since.
    imc: imcDe(latest.peso, latest.altura),
  };
  return success(composicao);
}

import { beginsQuietly, type Outcome, quietly, success } from '@/core/http';
import { dispatch } from '@/core/store';
import {
  buscaTimeline,
  formataValorPorAtributo,
  numberOf,
  type RegistroTimeline,
} from '@/features/timeline';
import { type ComposicaoCorporal, setComposicaoCorporal } from '../profile/slice';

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

/** The member's latest measures, all or none, which the phone keeps from then on. */
export async function carregarComposicaoCorporal(): Promise<Outcome<ComposicaoCorporal>> {
  const isQuiet = beginsQuietly();
  const latest: Partial<Record<string, RegistroTimeline>> = {};
  for (const atributo of MEDIDAS) {
    const load = () => buscaTimeline({ atributo, pageSize: 1 }, 0);
    const outcome = await (isQuiet ? quietly(load) : load());
    if (!outcome.ok) return outcome;
    latest[atributo] = outcome.data.list?.[0];
  }
  const composicao: ComposicaoCorporal = {
    ...Object.fromEntries(MEDIDAS.map((each) => [each, formataValorPorAtributo(latest[each])])),
    // Also where there is none: the one before was of a measure that has been deleted since.
    imc: imcDe(latest.peso, latest.altura),
  };
  dispatch(setComposicaoCorporal(composicao));
  return success(composicao);
}

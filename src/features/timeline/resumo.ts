import { apiClient, service, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import type { AtributoMedicao } from './atributos';
import type { RegistroTimeline } from './records';
import { TIMEZONE } from './services';
import { inWholeNumbers } from './values';

/** The latest record of each kind of measurement that the member has. */
export type ResumoMedicoes = { [Atributo in AtributoMedicao]?: Maybe<RegistroTimeline> } & {
  /** The steps that the member wants to go a day. */
  metaPassos?: Maybe<number>;
};

/** The kinds that this resource alone calls something else. */
const ATRIBUTOS: Record<string, AtributoMedicao | undefined> = {
  circAbdominal: 'circunferencia_abdominal',
  circQuadril: 'circunferencia_quadril',
  pressaoArterial: 'pressao_arterial',
  frequenciaCardiaca: 'frequencia_cardiaca',
};

export const getResumoMedicoes = service('/zelora/app/v3/medicoes/resumo', async (url) => {
  const outcome = await apiClient.get<object>(url, {
    params: { timezone: TIMEZONE },
    ifEmpty: {},
    hideSupport: true,
  });
  if (!outcome.ok) return outcome;
  const entries = Object.entries(outcome.data).map(([name, value]) => [
    ATRIBUTOS[name] ?? name,
    value?.atributo ? inWholeNumbers(value) : value,
  ]);
  return success(Object.fromEntries(entries) as ResumoMedicoes);
});

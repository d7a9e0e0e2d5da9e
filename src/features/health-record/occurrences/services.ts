import { type Dia, getPeriodByMonthYear, instantOf, toDia } from '@/core/format';
import { type Outcome, success } from '@/core/http';
import {
  buscaTimeline,
  buscaTimelineInteira,
  isOfDias,
  ocorrenciaAtributes,
  type RegistroTimeline,
  TIMEZONE,
} from '@/features/timeline';
import type { FiltroOcorrencias } from './slice';

function periodOf(mes: Dia) {
  const month = instantOf(mes);
  const { start, end } = getPeriodByMonthYear(month, month);
  return { dataInicio: toDia(start), dataFim: toDia(end) };
}

/** Whether an occurrence is of the month, if one is chosen: those of the days around it may come too. */
export const isOfMes = (mes: Dia | undefined) => isOfDias(mes ? periodOf(mes) : {});

/** A page of the member's occurrences, of one month or of all time. */
export function buscaOcorrencias(filtro: FiltroOcorrencias, mes: Dia | undefined, page: number) {
  return buscaTimeline(
    {
      atributo: filtro === 'todos' ? ocorrenciaAtributes : filtro,
      timezone: TIMEZONE,
      pageSize: 10,
      ...(mes && periodOf(mes)),
    },
    page,
  );
}

/** One of the occurrences, as it is now; null when it has gone. */
export async function buscaOcorrencia({
  atributo,
  id,
}: Pick<RegistroTimeline, 'atributo' | 'id'>): Promise<Outcome<RegistroTimeline | null>> {
  // It may have been moved to any other day.
  const outcome = await buscaTimelineInteira({ atributo, timezone: TIMEZONE, pageSize: 100 });
  return outcome.ok ? success(outcome.data.find((each) => each.id === id) ?? null) : outcome;
}

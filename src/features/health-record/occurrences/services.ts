import { type Dia, getPeriodByMonthYear, instantOf, toDia } from '@/core/format';
import {
  buscaTimeline,
  cameForDias,
  isOfDias,
  ocorrenciaAtributes,
  TIMEZONE,
} from '@/features/timeline';
import type { FiltroOcorrencias } from './slice';

function periodOf(mes: Dia) {
  const month = instantOf(mes);
  const { start, end } = getPeriodByMonthYear(month, month);
  return { dataInicio: toDia(start), dataFim: toDia(end) };
}

/** Whether an occurrence is of the month, if one is chosen. */
export const isOfMes = (mes: Dia | undefined) => isOfDias(mes ? periodOf(mes) : {});

/** The same for what came for that month: those of the days around it may come too. */
export const cameForMes = (mes: Dia | undefined) => cameForDias(mes ? periodOf(mes) : {});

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

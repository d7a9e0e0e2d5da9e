import {
  type Dia,
  formatDate,
  groupByDate,
  instantFromUtc,
  instantOf,
  textToLowerFormatter,
  validDate,
} from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { DAY } from '@/core/util/durations';
import type { NovoRegistro } from './records';

/**
 * When a record's event was, for everything that shows or sorts it. Texts without a zone are in
 * UTC, but a stay in hospital has a day alone, which is the same wherever it is read.
 */
export const momentoDe = ({ atributo, data }: Pick<NovoRegistro, 'atributo' | 'data'>) =>
  atributo === 'internamento' ? instantOf(data) : instantFromUtc(data);

/** "12/03/2026 às 14:30h". */
export const momentoEscrito = (registro: Pick<NovoRegistro, 'atributo' | 'data'>) =>
  formatDate(
    momentoDe(registro),
    registro.atributo === 'internamento' ? 'DD/MM/YYYY' : 'DD/MM/YYYY [às] HH:mm[h]',
  );

/** Adds each record's moment as `date`, and marks those that begin a day with `showDate`. */
export const getRecordsGroupByDate = <Registro extends NovoRegistro>(
  registros: Maybe<Registro[]>,
) =>
  groupByDate(
    registros?.map((registro) => ({ ...registro, date: validDate(momentoDe(registro)) })),
    'date',
  );

const DAYS = ['ontem', 'hoje', 'amanhã'];

/** "hoje", "ontem", "amanhã", or nothing for any other day. The day it is comes from `useToday`. */
export function todayTomorrowOrYesterday(date: Date, today: Dia, capitalise = false) {
  const noon = (day: Date) => new Date(day).setHours(12, 0, 0, 0);
  const daysAhead = Math.round((noon(date) - noon(instantOf(today))) / DAY);
  const word = DAYS[daysAhead + 1] ?? '';
  return capitalise ? textToLowerFormatter(word) : word;
}

/** The heading of a day: "Ontem", "05 março 2024". */
export const formatDateToReadableTitle = (date: Date, today: Dia) =>
  todayTomorrowOrYesterday(date, today, true) || formatDate(date, 'DD MMMM YYYY');

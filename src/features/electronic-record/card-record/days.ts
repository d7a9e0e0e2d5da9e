import { dateBrToDate, dateUsToDate, validDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { underHeadings } from '@/core/util/lists';
import type { ResDadoClinico } from './services';

/** A day as laboratories write it; nothing for one that can't be read. */
export const dayOf = (data: Maybe<string>) =>
  validDate(data?.includes('/') ? dateBrToDate(data) : dateUsToDate(data));

const monthOf = (date: Date) => date.getFullYear() * 12 + date.getMonth();

/** Undated exams may be of any month. */
function isOfMonth({ data }: ResDadoClinico, month: Date) {
  const day = dayOf(data);
  return !day || monthOf(day) === monthOf(month);
}

/** The exams of a month, or all, by their days. Two may be alike: their places tell them apart. */
export function rowsByDay(dados: ResDadoClinico[], month?: Date) {
  const rows = dados.map((exame, place) => ({ exame, place }));
  return underHeadings(
    month ? rows.filter(({ exame }) => isOfMonth(exame, month)) : rows,
    ({ exame }) => exame.data || undefined,
  );
}

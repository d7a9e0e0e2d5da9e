import { dateBrToDate, dateUsToDate, validDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { grouped } from '@/core/util/lists';
import type { ResDadoClinico } from './services';

/** A day as laboratories write it; nothing for one that can't be read. */
export const dayOf = (data: Maybe<string>) =>
  validDate(data?.includes('/') ? dateBrToDate(data) : dateUsToDate(data));

const monthOf = (date: Date) => date.getFullYear() * 12 + date.getMonth();

/** The exams of a month, or all, by their days. Undated ones may be of any month. */
export function inPeriod(dados: ResDadoClinico[], periodo?: Date) {
  const isIn = ({ data }: ResDadoClinico) => {
    const day = dayOf(data);
    return !periodo || !day || monthOf(day) === monthOf(periodo);
  };
  const rows = dados.map((exame, place) => ({ exame, place }));
  return grouped(
    rows.filter(({ exame }) => isIn(exame)),
    ({ exame }) => exame.data || undefined,
  );
}

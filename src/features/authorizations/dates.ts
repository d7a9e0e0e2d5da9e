import { dateBrToDate, dateUsToDate, formatDate, validDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';

/** "DD/MM/YYYY" as that day here. */
export const readDay = (text: Maybe<string>) => validDate(dateBrToDate(text));

/** "YYYYMMDD" as it is shown; empty when it is no day. */
export const formatCompactDay = (text: Maybe<string>) =>
  formatDate(dateUsToDate(text), 'DD/MM/YYYY');

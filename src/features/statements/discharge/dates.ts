// Read by their numbers alone: a time or a zone behind them must not move the day of a payment.
import { capitalizeString, MONTH_NAMES } from '@/core/format';
import type { Maybe } from '@/core/maybe';

const numbersOf = (text: Maybe<string>) =>
  /^(\d{4})\D?(\d{1,2})(?:\D?(\d{1,2}))?/.exec(text ?? '')?.slice(1) ?? [];

export function dayOf(text: Maybe<string>) {
  const [year, month, day] = numbersOf(text).map((part) => part?.padStart(2, '0'));
  return Number(day) ? `${day}/${month}/${year}` : '-';
}

export function monthOf(text: Maybe<string>) {
  const [, month] = numbersOf(text);
  return capitalizeString(MONTH_NAMES[Number(month) - 1]) || 'Mês não informado';
}

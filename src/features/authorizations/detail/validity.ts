import type { Maybe } from '@/core/maybe';
import { DAY } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import { readDay } from '../dates';

/** Whole days until the last valid day begins: negative only once that day is over. */
export function validityDays(validade: Maybe<string>) {
  const last = readDay(validade);
  return last ? Math.trunc((last.getTime() - clock.now()) / DAY) : 0;
}

import { instantOf } from '@/core/format';
import { clock } from '@/platform/clock';
import type { Checkin } from '../services';

/** When a check-in ends; NaN when it doesn't say. */
export const endOf = ({ expiracao }: Checkin) => instantOf(expiracao).getTime();

/** Whether the member counts as identified now. Ask at the moment it matters. */
export const isPositivado = (checkin: Checkin) =>
  checkin.positivado === true && endOf(checkin) > clock.now();

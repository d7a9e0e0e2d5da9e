import { toDia } from '@/core/format';
import { clock } from '@/platform/clock';

/** The last year that a card's date of expiry can be chosen from. */
export const lastExpiry = (yearsAhead = 20) =>
  toDia(new Date(clock.date().getFullYear() + yearsAhead, 0, 1));

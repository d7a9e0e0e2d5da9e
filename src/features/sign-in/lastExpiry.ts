import { clock } from '@/platform/clock';

/** The last year that a card's date of expiry can be chosen from. */
export const lastExpiry = () => new Date(clock.date().getFullYear() + 20, 0, 1);

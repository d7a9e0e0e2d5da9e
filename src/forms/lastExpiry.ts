import { yearsAhead } from './yearsAhead';

/** The last year that a card's date of expiry can be chosen from. */
export const lastExpiry = (years = 20) => yearsAhead(years);

import { HOUR } from './durations';

// The back end's own clocks: they count its days, and show the times that it tells without a zone.
// In the west of the country others are up to two hours behind them.
const BEHIND_UTC = 3 * HOUR;

/** What they show at a moment: "2026-03-12T14:05:09". */
export const inBrasilia = (moment: Date | number) =>
  new Date(Number(moment) - BEHIND_UTC).toISOString().slice(0, 19);

/** The moment at which they show what UTC has at the one given. */
export const fromBrasilia = (shown: Date | number) => new Date(Number(shown) + BEHIND_UTC);

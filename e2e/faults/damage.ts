// What no trip may do, whatever happens on it.
import { fitsAny, MAY_GROW } from './requests';
import type { Trip } from './trip';

/** Words that own up to a failure. */
export const APOLOGY =
  /não (foi possível|conseguimos)|\berro\b|tent(e|ar) novamente|problema|instável|falha|expirou|indisponível|oops|não sabemos|confira/i;

/** On a road that reached its end, nothing failed to be done. */
export const DENIAL = /não (foi possível|conseguimos)/i;

const TECHNICAL =
  /undefined|\bnull\b|\bNaN\b|\[object|network error|bad gateway|status code|invalid date|typeerror|<\/?\w+>|timeout of|json/i;

export function doubledIn({ holdings }: Trip, usual: Trip) {
  const longer = Object.entries(usual.holdings)
    .filter(([list, length]) => (holdings[list] ?? 0) > length && !fitsAny(MAY_GROW, list))
    .map(([list]) => list);
  return longer[0] && `does it twice: see ${longer.join(', ')}`;
}

export function damageOf({ errors, isBlank, waits, read }: Trip) {
  const technical = read.find((text) => TECHNICAL.test(text));
  return found(
    errors[0] && `throws ${errors[0].message.split('\n')[0]}`,
    isBlank && 'leaves a blank screen',
    waits[0] && `waits for ever: ${waits[0]}`,
    technical && `speaks like a machine: "${technical}"`,
  );
}

/** A sentence about what is wrong, if anything is. */
export type Finding = string | false | undefined;

export const found = (...findings: Finding[]) =>
  findings.filter((finding): finding is string => !!finding);

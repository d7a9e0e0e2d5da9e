// What it means to fail well.
import type { Fault } from './line';
import { FRESH_TOKEN, fitsAny, MAY_GROW, UNNOTICED } from './requests';
import type { Road } from './road';
import type { Trip } from './trip';

/** Words that own up to a failure. */
const APOLOGY =
  /não (foi possível|conseguimos)|\berro\b|tent(e|ar) novamente|problema|instável|falha|expirou|indisponível|oops|não sabemos|confira/i;

/** Words that put a failure down to the member, or pass it off as an empty list. */
const UNTRUTH = /inválid|incorret|não confere|^nenhum|não há resultados/i;

/** On a road that reached its end, nothing failed to be done. */
const DENIAL = /não (foi possível|conseguimos)/i;

const TECHNICAL =
  /undefined|\bnull\b|\bNaN\b|\[object|network error|bad gateway|status code|invalid date|typeerror|<\/?\w+>|timeout of|json/i;

/** What is wrong with a trip on which nothing was failed. */
export const flawsOf = (trip: Trip) =>
  trip.stuckAt ? [`never ${trip.stuckAt}`, ...damageOf(trip)] : damageOf(trip);

/** Where a trip under a fault fell short; `usual` is the same road without it. */
export function shortcomingsOf(trip: Trip, usual: Trip, road: Road, fault: Fault) {
  if (!trip.wasStruck) return ['the request was not sent this time', ...flawsOf(trip)];
  const isNew = (text: string) => !usual.read.includes(text);
  const news = trip.read.filter(isNew);
  const isDone = fault.kind === 'lost';
  // What has been done already must also show when the member tries again.
  const told = isDone ? [...news, ...trip.readLater.filter(isNew)] : news;
  const isDetour = (text: string) => fitsAny(road.detours ?? [], text);
  const isRefusal = (text: string) => trip.refusals.some((refusal) => text.includes(refusal));
  const untruth = told.find(
    (text) => UNTRUTH.test(text) || (isDone && isRefusal(text) && !isDetour(text)),
  );
  const hasArrived = !trip.stuckAt;
  return found(
    ...damageOf(trip),
    untruth && `says what is not so: "${untruth}"`,
    isDone && doubledIn(trip, usual),
    ...(hasArrived ? ofArrival(trip, news, road, fault) : []),
    ...(hasArrived || told.some(isDetour) ? [] : ofStandstill(trip, news, road, fault)),
  );
}

function doubledIn({ holdings }: Trip, usual: Trip) {
  const longer = Object.entries(usual.holdings)
    .filter(([list, length]) => (holdings[list] ?? 0) > length && !fitsAny(MAY_GROW, list))
    .map(([list]) => list);
  return longer[0] && `does it twice: see ${longer.join(', ')}`;
}

function damageOf({ errors, isBlank, waits, read }: Trip) {
  const technical = read.find((text) => TECHNICAL.test(text));
  return found(
    errors[0] && `throws ${errors[0].message.split('\n')[0]}`,
    isBlank && 'leaves a blank screen',
    waits[0] && `waits for ever: ${waits[0]}`,
    technical && `speaks like a machine: "${technical}"`,
  );
}

function ofStandstill({ stuckAt, gotPast }: Trip, news: string[], road: Road, fault: Fault) {
  const mayStop = !isUnnoticed(road, fault) && !isAnsweredAfterAll(fault);
  const isTold = news.some((text) => APOLOGY.test(text));
  return found(
    !mayStop && `stops without need: never ${stuckAt}`,
    mayStop && !isTold && `stops without a word: never ${stuckAt}`,
    !gotPast && 'no second try gets past it',
  );
}

/** A road may do without something that it reads, but not without something that it sends. */
function ofArrival({ endedEarly }: Trip, news: string[], road: Road, fault: Fault) {
  if (fault.call.resource.startsWith('GET') || isUnnoticed(road, fault)) return [];
  if (fault.kind === 'lost') {
    return found(news.some((text) => DENIAL.test(text)) && 'claims a failure that was none');
  }
  return found(
    endedEarly && 'claims success before the answer',
    !isAnsweredAfterAll(fault) && 'claims a success that was none',
  );
}

const isUnnoticed = ({ unnoticed = [] }: Road, { call }: Fault) =>
  fitsAny([...UNNOTICED, ...unnoticed], call.resource);

const isAnsweredAfterAll = ({ call, kind }: Fault) =>
  kind === 'late' || (kind === 'expired' && call.hasToken && !fitsAny(FRESH_TOKEN, call.resource));

const found = (...findings: (string | false | undefined)[]) =>
  findings.filter((finding): finding is string => !!finding);

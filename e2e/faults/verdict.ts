// What it means to fail well.
import { APOLOGY, DENIAL, damageOf, doubledIn, found } from './damage';
import { JUDGES } from './judges';
import type { Fault, Strike } from './line';
import { FRESH_TOKEN, fitsAny, UNNOTICED } from './requests';
import type { Road } from './road';
import type { Trip } from './trip';

/** Words that put a failure down to the member, or pass it off as an empty list. */
const UNTRUTH = /inválid|incorret|não confere|^nenhum|não há resultados/i;

/** What is wrong with a trip on which nothing was failed. */
export const flawsOf = (trip: Trip) =>
  trip.stuckAt ? [`never ${trip.stuckAt}`, ...damageOf(trip)] : damageOf(trip);

/** Where a trip under a fault fell short; `usual` is the same road without it. */
export function shortcomingsOf(trip: Trip, usual: Trip, road: Road, fault: Fault) {
  if (!trip.wasStruck) return ['the request was not sent this time', ...flawsOf(trip)];
  const judge = JUDGES[fault.kind];
  if (judge) return found(...damageOf(trip), ...judge(trip, usual, road, fault));
  return fault.call ? failingsOf(trip, usual, road, fault) : [];
}

function failingsOf(trip: Trip, usual: Trip, road: Road, fault: Strike) {
  const isNew = (text: string) => !usual.read.includes(text);
  const news = trip.read.filter(isNew);
  const isDone = fault.kind === 'lost';
  // What has been done already must also show when the member tries again.
  const told = isDone ? [...news, ...trip.readLater.filter(isNew)] : news;
  const isDetour = (text: string) => fitsAny(road.detours ?? [], text);
  const isRefusal = (text: string) => trip.refusals.some((refusal) => text.includes(refusal));
  const untruth = told.find(
    (text) => !isDetour(text) && (UNTRUTH.test(text) || (isDone && isRefusal(text))),
  );
  const apology = news.find((text) => APOLOGY.test(text));
  const hasArrived = !trip.stuckAt;
  return found(
    ...damageOf(trip),
    untruth && `says what is not so: "${untruth}"`,
    isDone && doubledIn(trip, usual),
    trip.isOvertaken && apology && `tells of a former question: "${apology}"`,
    ...(hasArrived ? ofArrival(trip, news, road, fault) : []),
    ...(hasArrived || told.some(isDetour) ? [] : ofStandstill(trip, news, road, fault)),
  );
}

function ofStandstill({ stuckAt, gotPast }: Trip, news: string[], road: Road, fault: Strike) {
  const mayStop = !isUnnoticed(road, fault) && !isAnsweredAfterAll(fault);
  const isTold = news.some((text) => APOLOGY.test(text));
  return found(
    !mayStop && `stops without need: never ${stuckAt}`,
    mayStop && !isTold && `stops without a word: never ${stuckAt}`,
    !gotPast && 'no second try gets past it',
  );
}

/** A road may do without something that it reads, but not without something that it sends. */
function ofArrival({ endedEarly }: Trip, news: string[], road: Road, fault: Strike) {
  if (fault.call.resource.startsWith('GET') || isUnnoticed(road, fault)) return [];
  if (fault.kind === 'lost') {
    return found(news.some((text) => DENIAL.test(text)) && 'claims a failure that was none');
  }
  return found(
    endedEarly && 'claims success before the answer',
    !isAnsweredAfterAll(fault) && 'claims a success that was none',
  );
}

const isUnnoticed = ({ unnoticed = [] }: Road, { call }: Strike) =>
  fitsAny([...UNNOTICED, ...unnoticed], call.resource);

const isAnsweredAfterAll = ({ call, kind }: Strike) =>
  kind === 'late' || (kind === 'expired' && call.hasToken && !fitsAny(FRESH_TOKEN, call.resource));

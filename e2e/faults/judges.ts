// What it means to bear what a phone goes through.
import { APOLOGY, DENIAL, doubledIn, type Finding } from './damage';
import type { Kind } from './kinds';
import type { Fault } from './line';
import { changesSomething, fitsAny } from './requests';
import type { Road } from './road';
import type { Trip } from './trip';

type Judge = (trip: Trip, usual: Trip, road: Road, fault: Fault) => Finding[];

/** Whoever goes the same way again may find instead of its end that it is done already. */
const isDone = ({ read, stuckAt = '' }: Trip, { done = [] }: Road) =>
  [stuckAt, ...read].some((text) => fitsAny(done, text));

const apologyIn = ({ read }: Trip, usual: Trip, { detours = [] }: Road) =>
  read.find((text) => APOLOGY.test(text) && !usual.read.includes(text) && !fitsAny(detours, text));

const placeOf = ({ calls }: Trip, { call: struck }: Fault) =>
  calls.findIndex((each) => each.resource === struck?.resource && each.turn === struck.turn);

const callsAfter = (trip: Trip, fault: Fault) => trip.calls.slice(1 + placeOf(trip, fault));

const reachesEnd: Judge = ({ stuckAt }) => [stuckAt && `never ${stuckAt}`];

const happensOnce: Judge = (trip, ...others) => [
  ...reachesEnd(trip, ...others),
  doubledIn(trip, others[0]),
];

const takesNoneForAnAnswer: Judge = (trip, usual, road) => {
  const apology = apologyIn(trip, usual, road);
  return [apology && `takes "none" for a failure: "${apology}"`];
};

const deniesNothing: Judge = ({ read }) => {
  const denial = read.find((text) => DENIAL.test(text));
  return [denial && `claims a failure that was none: "${denial}"`];
};

/** What was cut off can be finished, and what was done already shows before it is done again. */
const canBeFinished: Judge = (trip, usual, road, fault) => {
  const apology = apologyIn(trip, usual, road);
  const wasLast = !callsAfter(usual, fault).some(changesSomething);
  const mayEnd = !trip.stuckAt || isDone(trip, road) || (wasLast && !apology);
  // Who goes the whole way again does twice what they had done before, and knew to be done.
  const wasFirst = !usual.calls.slice(0, placeOf(usual, fault)).some(changesSomething);
  return [
    !mayEnd && `can't be finished: never ${trip.stuckAt}`,
    !mayEnd && apology && `says "${apology}"`,
    wasFirst && !trip.signs.length && doubledIn(trip, usual),
  ];
};

/** A no because of what another phone has done is told with its reason, and learned from. */
const learnsFromRefusal: Judge = (trip, usual, road, fault) => {
  if (!trip.stuckAt || isDone(trip, road)) return [];
  const refusal = trip.refusals.find((text) => !usual.refusals.includes(text));
  if (!refusal) return [`never ${trip.stuckAt}`];
  const { detours = [], unnoticed = [] } = road;
  const isTold = trip.read.some((text) => text.includes(refusal) || fitsAny(detours, text));
  const loadsAfter = (way: Trip) =>
    callsAfter(way, fault)
      .map(({ resource }) => resource)
      .filter((resource) => resource.startsWith('GET'));
  const renewed = loadsAfter(trip);
  // What is asked for anew after a yes has changed after this no as well.
  const changed = loadsAfter(usual).filter((resource) => !fitsAny(unnoticed, resource));
  const hasLearned = changed[0] ? renewed.some((load) => changed.includes(load)) : renewed[0];
  // Before a sign-in the app knows nothing that could have changed.
  const mustLearn = fault.call?.hasToken;
  return [
    !isTold && `keeps the reason to itself: "${refusal}"`,
    mustLearn &&
      !hasLearned &&
      `does not learn what has changed: never asks for ${changed[0] ?? 'anything'}`,
  ];
};

const saysWhatIsTrue: Judge = ({ morning, stuckAt }) => {
  // The next day the same way led elsewhere.
  if (stuckAt) return [];
  const { said = [], shouldSay = [] } = morning ?? {};
  const old = said.filter((text) => !shouldSay.includes(text));
  const news = shouldSay.filter((text) => !said.includes(text));
  return [
    old[0] && `still says in the morning: "${old.join(' | ')}" instead of "${news.join(' | ')}"`,
  ];
};

/** They are others on each trip: times, and the tokens of cards. */
const PASSING = /\d:\d\d|\d+m\s\d+s|^\d[\d ]+$/;

/** What only one of two screens has to say. */
const saidOnlyIn = (one: Trip, { later: other }: Trip) =>
  (one.later?.texts ?? []).filter(
    (text) => !PASSING.test(text) && !other?.texts.includes(text) && !other?.hidden.includes(text),
  );

const endsInWhatIsTrue: Judge = (trip, usual, ...others) => {
  const old = saidOnlyIn(trip, usual);
  const news = saidOnlyIn(usual, trip);
  const isOld = old.length + news.length > 0;
  return [
    ...happensOnce(trip, usual, ...others),
    !trip.stuckAt && isOld && `ends with "${old.join(' | ')}" instead of "${news.join(' | ')}"`,
  ];
};

/** How the client tells of a failure that no screen has words for. */
const UNASKED = /^(oops|ocorreu um erro)/i;

/** Whoever asks this often asks for ever. */
const MOST_TRIES = 3;

const countOf = ({ opening, approach, calls }: Trip, resource: string) =>
  [...opening, ...approach, ...calls].filter((call) => call.resource === resource).length;

/** Only who asks for a service that is down notices it, and nobody keeps asking. */
const standsAlone: Judge = (trip, usual) => {
  const complaint = trip.read.find((text) => UNASKED.test(text) && !usual.read.includes(text));
  const endless = [...trip.opening, ...trip.calls].find(
    ({ resource }) => countOf(trip, resource) > MOST_TRIES * (1 + countOf(usual, resource)),
  );
  return [
    trip.stuckAt && `never ${trip.stuckAt}`,
    complaint && `says "${complaint}"`,
    endless && `asks without end: ${endless.resource}`,
  ];
};

export const JUDGES: Partial<Record<Kind, Judge>> = {
  '204': takesNoneForAnAnswer,
  killed: canBeFinished,
  left: deniesNothing,
  faster: learnsFromRefusal,
  night: reachesEnd,
  morning: saysWhatIsTrue,
  twice: happensOnce,
  full: reachesEnd,
  thin: reachesEnd,
  denied: standsAlone,
  silent: standsAlone,
  behind: endsInWhatIsTrue,
};

import { isCondition, isMoment, type Kind } from './kinds';
import type { Call, Fault } from './line';
import { changesSomething, EVERYWHERE, fitsAny, STATUS_ALONE } from './requests';
import type { Road } from './road';
import type { Trip } from './trip';
import { flawsOf, shortcomingsOf } from './verdict';

/** A road as it is, or under one fault. */
export interface Case {
  road: Road;
  fault?: Fault;
  judge(trip: Trip): string[];
}

export interface Result extends Case {
  trip?: Trip;
  findings: string[];
}

export function titleOf({ road, fault }: Case) {
  if (!fault) return `${road.name}: as it is`;
  const { call, kind } = fault;
  return `${road.name}: ${call ? `${call.resource} #${call.turn} ` : ''}${kind}`;
}

export const asItIs = (road: Road): Case => ({ road, judge: flawsOf });

/** Every request of the roads that hold, failed in each of these ways, and all else that happens. */
export function underFaults(results: Result[], kinds: Kind[]): Case[] {
  const travelled = results.flatMap(({ road, trip: usual, findings }) =>
    usual && !findings.length ? { road, usual } : [],
  );
  const sent = travelled.flatMap(({ road, usual }) =>
    usual.calls.map((call) => ({ road, usual, call })),
  );
  const firstOf = ({ resource }: Call) => sent.find(({ call }) => call.resource === resource)?.call;
  const under = (road: Road, usual: Trip, fault: Fault): Case => ({
    road,
    fault,
    judge: (trip) => shortcomingsOf(trip, usual, road, fault),
  });

  const struck = sent
    .filter(
      ({ road, call }) =>
        !fitsAny(EVERYWHERE, call.resource) ||
        fitsAny(road.dependsOn ?? [], call.resource) ||
        call === firstOf(call),
    )
    .flatMap(({ road, usual, call }) =>
      kinds
        .filter((kind) => !isCondition(kind))
        .filter((kind) => mayStrike(kind, call))
        .map((kind) => under(road, usual, { kind, call })),
    );
  const lived = travelled.flatMap(({ road, usual }) =>
    kinds
      .filter(isCondition)
      // Without a step that changes nothing there is only the home, which has a road of its own.
      .filter((kind) => kind !== 'morning' || (road.as && (road.before || usual.harmless)))
      .filter((kind) => kind !== 'behind' || usual.calls.some(changesSomething))
      .filter((kind) => kind !== 'thin' || usual.calls.some(({ isHeavy }) => isHeavy))
      .map((kind) => ({ kind, steps: usual.harmless, resources: dispensable(kind, usual, road) }))
      .filter(({ resources }) => !resources || resources.length)
      .map((fault) => under(road, usual, fault)),
  );
  return [...struck, ...lived].filter(
    ({ road, fault }) => !fault || !road.spared?.includes(fault.kind),
  );
}

/** Nobody is signed in without these. */
const SIGN_IN = /\/jwt\//;

/** What a start asks for, and the road can do without. */
function dispensable(kind: Kind, { opening, approach, calls }: Trip, { dependsOn = [] }: Road) {
  if (kind !== 'denied' && kind !== 'silent') return undefined;
  const needed = [...approach, ...calls].map(({ resource }) => resource);
  const asked = new Set(opening.map(({ resource }) => resource));
  return [...asked].filter(
    (resource) => !needed.includes(resource) && !fitsAny([SIGN_IN, ...dependsOn], resource),
  );
}

function mayStrike(kind: Kind, call: Call) {
  if (isMoment(kind)) return changesSomething(call);
  if (kind === 'lost') return !call.resource.startsWith('GET');
  if (kind === '204') return call.isList;
  const mayBeEmpty = call.isList || call.hasEmptyAnswer || fitsAny(STATUS_ALONE, call.resource);
  return kind !== 'empty' || !mayBeEmpty;
}

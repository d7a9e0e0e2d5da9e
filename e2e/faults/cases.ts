import type { Call, Fault, Kind } from './line';
import { EVERYWHERE, fitsAny, STATUS_ALONE } from './requests';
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

export const asItIs = (road: Road): Case => ({ road, judge: flawsOf });

/** Every request of the roads that hold, failed in each of these ways. */
export function underFaults(results: Result[], kinds: Kind[]): Case[] {
  const sent = results.flatMap(({ road, trip: usual, findings }) =>
    usual && !findings.length ? usual.calls.map((call) => ({ road, usual, call })) : [],
  );
  const firstOf = ({ resource }: Call) => sent.find(({ call }) => call.resource === resource)?.call;

  return sent
    .filter(
      ({ road, call }) =>
        !fitsAny(EVERYWHERE, call.resource) ||
        fitsAny(road.dependsOn ?? [], call.resource) ||
        call === firstOf(call),
    )
    .flatMap(({ road, usual, call }) =>
      faultsOf(call, kinds).map((fault) => ({
        road,
        fault,
        judge: (trip) => shortcomingsOf(trip, usual, road, fault),
      })),
    );
}

function faultsOf(call: Call, kinds: Kind[]): Fault[] {
  const mayBeEmpty = call.hasEmptyAnswer || fitsAny(STATUS_ALONE, call.resource);
  const changesNothing = call.resource.startsWith('GET');
  return kinds
    .filter((kind) => kind !== 'empty' || !mayBeEmpty)
    .filter((kind) => kind !== 'lost' || !changesNothing)
    .map((kind) => ({ call, kind }));
}

// What roads change about the seed's people before they begin.
import assert from 'node:assert/strict';
import type { Control } from '../../../backend/control';
import { brDay } from '../../../backend/dates';
import type { Enrolled } from '../../../backend/seeds/register';
import { PHONE } from '../../../scripts/browser';
import type { Kind } from '../kinds';

export const MARINA = 501;

export function memberOf({ world }: Control, id: number) {
  const member = world.member(id);
  assert(member, `No member ${id}`);
  return member;
}

export function grant(backend: Control, id: number, authority: string) {
  backend.change(id, { authorities: [...memberOf(backend, id).authorities, authority] });
}

const changeEnrolled =
  (card: string, change: (person: Enrolled, today: string) => Partial<Enrolled>) =>
  ({ world: { enrolled, now } }: Control) => {
    const person = enrolled.find(({ numero }) => numero === card);
    assert(person, `Nobody holds the card ${card}`);
    const today = now().toLocaleDateString('sv', { timeZone: PHONE.timezoneId });
    // The record itself is the seed's, and outlives a reset.
    enrolled[enrolled.indexOf(person)] = { ...person, ...change(person, today) };
  };

/** Moves the birth of a card's holder to today, so that no wheel of a date has to be turned. */
export const bornToday = (card: string) =>
  changeEnrolled(card, (_, nascimento) => ({ nascimento }));

/** What can't be on a road with such a wheel: by the next day it stands at another date. */
export const SAME_DAY: Kind[] = ['night', 'morning'];

/** The same for the end of a card. */
export const endsToday = (card: string) =>
  changeEnrolled(card, ({ cartao }, today) => ({ cartao: { ...cartao, validade: brDay(today) } }));

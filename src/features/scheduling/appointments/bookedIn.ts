import { instantOf } from '@/core/format';
import { type LookUp, newIn, type Outcome, seenIn, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { HOUR } from '@/core/util/durations';
import { type Agendamento, isCancelled, isInUtc, keyOf, wallTimeOf } from './agendamento';

export type LoadHistory = () => Promise<Outcome<Agendamento[]>>;

export interface Booking {
  nomeMedico: Maybe<string>;
  /** On the office's wall, in spite of its "Z". */
  horarioAtendimento: string;
}

/** By how many hours the country's clocks are behind UTC, from its islands to its far west. */
const ZONES = [2, 3, 4, 5];

/**
 * How a card's history shows that something was booked: by the doctor and the time on the office's
 * wall. One in UTC doesn't tell in which zone the office is, so there it must be new as well.
 */
export async function bookedIn(
  load: LoadHistory,
  { nomeMedico, horarioAtendimento }: Booking,
): Promise<LookUp<object>> {
  const isTheirs = (each: Agendamento) => !isCancelled(each) && each.nomePrestador === nomeMedico;
  const wallTime = horarioAtendimento.slice(0, 'YYYY-MM-DDTHH:mm'.length);
  const inUtc = ZONES.map((hours) => +instantOf(horarioAtendimento) + hours * HOUR);

  async function alikeInUtc() {
    const history = await load();
    if (!history.ok) return history;
    const alike = history.data.filter(
      (each) =>
        isTheirs(each) && isInUtc(each) && inUtc.includes(+instantOf(each.horarioAtendimento)),
    );
    return success(alike.map((each) => ({ id: keyOf(each) })));
  }

  const findExact = seenIn(
    load,
    (history) => history.some((each) => isTheirs(each) && wallTimeOf(each) === wallTime) && {},
  );
  const findNew = await newIn(alikeInUtc, () => true);
  return async () => {
    const exact = await findExact();
    return exact.ok && !exact.data && findNew !== 'unknown' ? findNew() : exact;
  };
}

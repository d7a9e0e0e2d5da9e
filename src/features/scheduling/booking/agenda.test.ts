/*
 * Pins down the date and grouping rules of the agenda: slots by day, filtering by kind, relative
 * periods, months of appointments and the reach of a search. Expected values are written as short
 * strings, so order and grouping are checked together.
 */
import { compactDay } from '@/core/format';
import { filtrarAgendamentos } from '../appointments/agendamento';
import {
  type DiaAgenda,
  daysMeant,
  filtrarHorariosTipoAtendimento,
  groupByDay,
  hasKinds,
  periodLimits,
} from './agenda';

/**
 * An omitted `kind` stays undefined, which the filter treats differently from null.
 */
const slot = (atendimentoId: string, day: string, kind?: string | string[] | null) => ({
  atendimentoId,
  dataDisponibilidade: `202703${day}`,
  horaDisponibilidade: '0930',
  tipoAtendimento: kind,
});

/**
 * One string per day: 'ac' means slots a and c share it.
 */
const ids = (dias: DiaAgenda[]) =>
  dias.map(({ horarios }) => horarios.map((each) => each.atendimentoId).join(''));

test('slots are grouped by day in the order answered, and filtered by their kind', () => {
  const dias = groupByDay([
    slot('a', '10', null),
    slot('b', '09', 'PRESENCIAL'),
    slot('c', '10', ['PRESENCIAL', 'TELEATENDIMENTO']),
    slot('d', '11'),
  ]);
  // The 10th stands before the 9th because its first slot was answered first; days aren't sorted.
  expect(ids(dias)).toEqual(['ac', 'b', 'd']);
  expect(dias[1]?.dataDisponibilidadeDate).toEqual(new Date(2027, 2, 9));
  // Slot a has a null kind and passes both filters; d has none and passes neither, so its emptied
  // day disappears.
  expect(ids(filtrarHorariosTipoAtendimento('PRESENCIAL', dias))).toEqual(['ac', 'b']);
  expect(ids(filtrarHorariosTipoAtendimento('TELEATENDIMENTO', dias))).toEqual(['ac']);
  expect([hasKinds(dias.slice(0, 1)), hasKinds(dias.slice(2))]).toEqual([true, false]);
});

// Covers the turn of a year and a 28-day February: 31 January plus 30 days is 2 March.
test.each([
  ['2026-12-28', 7, '20261228', '20270104'],
  ['2027-01-31', 30, '20270131', '20270302'],
  ['2027-02-01', 30, '20270201', '20270303'],
] as const)('from %s, the next %i days are %s to %s', (today, dias, dataInicial, dataFinal) => {
  expect(daysMeant({ dias }, today)).toEqual({ dataInicial, dataFinal });
});

test('a month ends at the local midnight, and only confirmed appointments stand in front', () => {
  const lista = [
    ['AGENDADO', '2027-03-05T09:00:00-03:00'],
    ['CONFIRMADO', '2027-03-05T10:00:00-03:00'],
    ['CONFIRMADO', '2027-04-01T02:59:00Z'],
    ['AGENDADO', '2027-03-05T11:00:00-03:00'],
    ['CONFIRMADO', '2027-04-01T00:00:00-03:00'],
    ['CONFIRMADO', '2026-03-05T09:00:00-03:00'],
    ['CONFIRMADO', undefined],
    ['PENDENTE', '2027-03-05T12:00:00-03:00'],
    [null, '2027-03-05T13:00:00-03:00'],
  ].map(([status, horarioAtendimento], id) => ({
    atendimentoId: String(id),
    status,
    horarioAtendimento,
  }));
  const month = (index: number) =>
    Object.values(filtrarAgendamentos(lista, new Date(2027, index, 15))).map((part) =>
      part.map((each) => `${each.showDate ? '|' : ''}${each.atendimentoId}`).join(' '),
    );
  // The bar marks `showDate`. Entry 3 gets one again because 2, on another day, stands between it
  // and the earlier 5 March entries. Entry 2, at 02:59 UTC on 1 April, is still 31 March at
  // -03:00, so the test relies on that local zone.
  expect(month(2)).toEqual(['|0 1 |2 |3', '|7 8']);
  expect(month(3)).toEqual(['|4', '']);
});

// A year from March 2027 falls short of the fixed last day, so that day wins; a year from December
// 2029 passes it.
test.each([
  ['2027-03-15', '20300101'],
  ['2029-12-26', '20301226'],
] as const)('a search on %s reaches up to %s', (today, last) => {
  expect(compactDay(periodLimits(today).maxDate)).toBe(last);
});

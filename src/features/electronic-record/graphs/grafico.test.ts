/*
 * Checks the arithmetic of the charts without drawing any: where values land along a period, which
 * ticks are named, and how far the upright axis reaches. Moments are written as the back end sends
 * them and land three hours earlier.
 */
import { alturaDe, graficoDe } from './grafico';

/**
 * "a=1 b=2" becomes [["a", "1"], ["b", "2"]]; the numbers are still text.
 */
const pairsOf = (text: string) => text.split(' ').map((pair) => pair.split('='));

// 17:30 lands at 14.5, half past two. 1 March at 01:00 falls on 28 February once moved, and is put
// back to the start of the month, hence "1=5".
it.each([
  ['dia', 'reads times three hours earlier', '03-12T17:30=13.5', '14.5=13.5'],
  ['dia', 'runs from left to right', '03-12T20:00=2 03-12T10:45=1', '7.75=1 17=2'],
  ['mes', 'has the first value of a day', '03-09T15:00=3 03-09T12:00=2 03-02T02:30=1', '1=1 9=3'],
  ['mes', 'keeps what those hours move out of it', '03-01T01:00=5', '1=5'],
  ['ano', 'keeps what those hours move out of it', '01-01T01:00=5', '1=5'],
  ['ano', 'has all values of a month', '12-05T12:00=9 03-20T12:00=8 03-05T12:00=7', '3=7 3=8 12=9'],
] as const)('the chart of a %s %s', (periodo, _, given, drawn) => {
  const dados = pairsOf(given).map(([day, valor]) => ({
    data: `2026-${day}:00`,
    valor: Number(valor),
  }));
  const { points } = graficoDe({ dados }, { periodo, ano: 2026, mes: 3, dia: 12 });
  const found = points.filter(({ y }) => y !== undefined).map(({ x, y }) => `${x}=${y}`);
  expect(found.join(' ')).toBe(drawn);
});

it('names every other day and the last one, and keeps a gap for a day without a value', () => {
  const { points, ticks, limits } = graficoDe(
    {
      dados: [
        { data: '2026-04-03T12:00:00', valor: 0.9 },
        { data: null, valor: 80 },
        { data: '2026-04-05T12:00:00', valor: null },
      ],
    },
    { periodo: 'mes', ano: 2026, mes: 4, dia: 31 },
  );
  // April has 30 days, so the even 30 is named as the last one; `dia: 31` plays no part in a
  // month.
  expect(ticks.filter(({ label }) => label).map(({ at }) => at)).toEqual([
    1, 3, 5, 7, 9, 11, 13, 15, 17, 19, 21, 23, 25, 27, 29, 30,
  ]);
  expect(points).toHaveLength(30);
  expect(points.slice(1, 4)).toEqual([
    { x: 2, y: undefined },
    { x: 3, y: 0.9 },
    { x: 4, y: undefined },
  ]);
  // The 80 has no date and is dropped before the limits are taken.
  expect(limits).toEqual([0.9, 0.9]);
});

// The room is half the largest value, at most 10. Creatinine gets 1.6: the top is 3.2 + 1.6 = 4.8,
// and the bottom, -0.8, is raised to 0. Glucose would get 50.5 and is held to 10.
it.each([
  ['creatinine', [0.8, 3.2], 0, 4.8],
  ['a hormone', [5, 6], 2, 9],
  ['glucose', [90, 101], 80, 111],
  ['an excess of acid', [-4, 2], -6, 4],
  ['nothing but noughts', [0, 0], 0, 10],
  ['no values', undefined, 0, 10],
] as const)('leaves room around %s by how large it is', (_, limits, from, to) => {
  const height = alturaDe(limits && [...limits]);
  expect(height.from).toBeCloseTo(from);
  expect(height.to).toBeCloseTo(to);
});

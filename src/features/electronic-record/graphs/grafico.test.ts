import { graficoDe } from './grafico';

const MARCH = { ano: 2026, mes: 3, dia: 12 };

/** What is drawn, without gaps. */
const drawn = (periodo: 'dia' | 'mes' | 'ano', ...dados: [data: string, valor: number][]) =>
  graficoDe(
    { dados: dados.map(([data, valor]) => ({ data, valor })) },
    { ...MARCH, periodo },
  ).points.flatMap(({ x, y }) => (y === undefined ? [] : [[x, y]]));

it.each([
  // The back end's clock is three hours ahead.
  ['dia', [['2026-03-12T17:30:00', 13.5]], [[14.5, 13.5]]],
  // A line runs from left to right, though the newest came first.
  [
    'dia',
    [
      ['2026-03-12T20:00:00', 2],
      ['2026-03-12T10:45:00', 1],
    ],
    [
      [7.75, 1],
      [17, 2],
    ],
  ],
  // Of two values on one day the first that came is drawn.
  [
    'mes',
    [
      ['2026-03-09T15:00:00', 3],
      ['2026-03-09T12:00:00', 2],
      ['2026-03-02T02:30:00', 1],
    ],
    [
      [1, 1],
      [9, 3],
    ],
  ],
  // What falls out of the period by those hours stays at its edge.
  ['mes', [['2026-03-01T01:00:00', 5]], [[1, 5]]],
  ['ano', [['2026-01-01T01:00:00', 5]], [[1, 5]]],
  [
    'ano',
    [
      ['2026-12-05T12:00:00', 9],
      ['2026-03-20T12:00:00', 8],
      ['2026-03-05T12:00:00', 7],
    ],
    [
      [3, 8],
      [3, 7],
      [12, 9],
    ],
  ],
] as const)('a %s places %j', (periodo, dados, points) => {
  expect(drawn(periodo, ...dados.map(([data, valor]): [string, number] => [data, valor]))).toEqual(
    points,
  );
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
  expect(ticks.filter(({ label }) => label).map(({ at }) => at)).toEqual([
    1, 3, 5, 7, 9, 11, 13, 15, 17, 19, 21, 23, 25, 27, 29, 30,
  ]);
  expect(points).toHaveLength(30);
  expect(points.slice(1, 4)).toEqual([
    { x: 2, y: undefined },
    { x: 3, y: 0.9 },
    { x: 4, y: undefined },
  ]);
  expect(limits).toEqual([0.9, 0.9]);
});

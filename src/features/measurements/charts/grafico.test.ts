/*
 * Checks the chart builder through its public functions: records go in by pages, and the dots,
 * ticks, limits and averages that come out are compared. A helper turns short tuples into records,
 * another writes the lines as text, so that an expectation reads like the drawn chart.
 */
import type { AtributoMedicao, RegistroTimeline } from '@/features/timeline';
import type { Tab } from '../periodo';
import { type Grafico, graficoBuilder, limitesDe, mediaDe } from './grafico';

/**
 * February of a leap year, hence the 29. The builder reads it for the month tab only.
 */
const periodo = { dataInicio: '2024-02-01', dataFim: '2024-02-29' } as const;

/**
 * Day and time within the month, the value, and the body-mass index of a weight.
 */
type Measured = [data: string, valor: RegistroTimeline['valor'] | null, imc?: number];

/**
 * Measurements must be given newest first, the order in which the builder expects its pages; it
 * reverses the columns for drawing.
 */
function chartOf(atributo: AtributoMedicao, tab: Tab, ...measured: Measured[]) {
  const { take, build } = graficoBuilder(tab, periodo);
  take(
    measured.map(([data, valor, imc_valor], id) => ({
      id,
      atributo,
      data: `2024-02-${data}`,
      valor,
      camposAtributo: { imc_valor },
    })),
  );
  return build();
}

/** Each line as its dots from left to right; an exclamation mark warns. */
const dotsOf = ({ lines, ticks }: Grafico) =>
  lines.map(({ dots }) =>
    dots.map(({ x, y, isWarning }) => `${ticks[x]?.label} ${y}${isWarning ? '!' : ''}`).join(', '),
  );

// The averages come from the unrounded values: the pressures give 241 / 2 and 165 / 2, rounded to
// 121 and 83, and the weights 231.26 / 3, so 77.1. In the last case the null is not counted, which
// leaves 142 / 2.
it.each<[string, Grafico, string[], string]>([
  [
    'glucose, the oldest first, typed or not',
    chartOf(
      'glicemia',
      'week',
      ['10T12:00:00', '101'],
      ['09T12:00:00', 100],
      ['08T12:00:00', 70],
      ['07T12:00:00', 69],
    ),
    ['07/02 69!, 08/02 70, 09/02 100, 10/02 101!'],
    '85.0',
  ],
  [
    'both values of a pressure',
    chartOf('pressao_arterial', 'week', ['10T12:00:00', [121, 80]], ['09T12:00:00', [120, 85]]),
    ['09/02 120, 10/02 121!', '09/02 85!, 10/02 80'],
    '121 / 83',
  ],
  [
    'weights by their index, if they have one',
    chartOf(
      'peso',
      'week',
      ['10T12:00:00', 80.26],
      ['09T12:00:00', 76, 25],
      ['08T12:00:00', 75, 24.9],
    ),
    ['08/02 75, 09/02 76!, 10/02 80.3'],
    '77.1',
  ],
  [
    'the hour here, and no record without a value',
    chartOf(
      'frequencia_cardiaca',
      'day',
      ['10T11:50:00', 70],
      ['10T11:30:00', null],
      ['10T11:10:00', 72],
    ),
    ['08:00 70, 08:00 72'],
    '71.0',
  ],
])('draws %s', (_, grafico, dots, media) => {
  expect(dotsOf(grafico)).toEqual(dots);
  expect(mediaDe(grafico)).toBe(media);
});

// Days 01, 10, 20 and the end of the period are named even without records; 03 and 15 are there
// because they were measured.
it('finds the days of a month by some that are always named', () => {
  const { ticks } = chartOf('glicemia', 'month', ['15T12:00:00', 90], ['03T12:00:00', 80]);
  expect(ticks.map(({ label }) => label)).toEqual(['01', '03', '10', '15', '20', '29']);
});

it('keeps of the thousands of a watch what can be seen', () => {
  const { take, build } = graficoBuilder('month', periodo);
  // One reading every four minutes back from the end of February, almost 28 days of them. Values
  // cycle from 60 to 99, with a single peak of 190.
  const records = Array.from({ length: 10_000 }, (_, id) => ({
    id,
    atributo: 'frequencia_cardiaca' as const,
    data: new Date(Date.UTC(2024, 2, 1) - (id + 1) * 4 * 60_000).toISOString(),
    valor: id === 5000 ? 190 : 60 + (id % 40),
  }));
  // A hundred pages of a hundred, so columns have to go on growing across page borders.
  for (let page = 0; page < 100; page++) take(records.slice(page * 100, (page + 1) * 100));

  const chart = build();
  expect(chart.count).toBe(10_000);
  expect(limitesDe(chart)).toEqual([[60, 190]]);
  // The cycle averages 79.5, and the peak, standing in for a 60, adds only 130 / 10000.
  expect(mediaDe(chart)).toBe('79.5');
  // A day has at most 40 different values, and the peak is one more: 28 days make no more than
  // 1121 dots.
  expect(chart.lines[0]?.dots.length).toBeLessThan(1200);
  // A column adds at most four points to the curve: its oldest, its two outermost and its newest
  // value. 28 days make 112.
  expect(chart.lines[0]?.curve.length).toBeLessThan(120);
});

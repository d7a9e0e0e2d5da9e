import { MONTH_NAMES, textToLowerFormatter, validDate } from '@/core/format';
import { numberOf } from '@/features/timeline';
import type { Point, Tick } from '@/ui/charts';
import { momentoRes } from '../momentoRes';
import type { FiltroGraficoRes, GraficoIndicadorRes } from './records';

/** The period that the values were asked for. */
export type PeriodoDoGrafico = Pick<FiltroGraficoRes, 'periodo' | 'ano' | 'mes' | 'dia'>;

export interface Grafico {
  points: Point[];
  ticks: Tick[];
  /** Of all values, drawn or not. Nothing where there are none. */
  limits: [lowest: number, highest: number] | undefined;
}

/** The most that is left free above and below the values, in their unit. */
const ROOM = 10;

/**
 * How far the upright axis reaches: a small value that has doubled rises as high as a large one.
 * Without values it runs from nought to ten.
 */
export function alturaDe([lowest, highest]: [number, number] = [0, 0]) {
  const room = Math.min(ROOM, Math.max(-lowest, highest) / 2) || ROOM;
  const from = lowest - room;
  return { from: lowest < 0 ? from : Math.max(0, from), to: highest + room };
}

const HOURS = Array.from({ length: 13 }, (_, two) => ({
  at: 2 * two,
  label: String(2 * two).padStart(2, '0'),
}));

const MONTHS = MONTH_NAMES.map((name, month) => ({
  at: month + 1,
  label: textToLowerFormatter(name.slice(0, 3)),
}));

/** Every other day is named, and the last one. */
const daysOf = (length: number) =>
  Array.from({ length }, (_, before) => {
    const at = before + 1;
    return { at, label: at % 2 || at === length ? String(at) : '' };
  });

interface Valor {
  moment: Date;
  y: number;
}

/** Where the values of an indicator stand in the chart of their period. */
export function graficoDe(indicador: GraficoIndicadorRes, asked: PeriodoDoGrafico): Grafico {
  const [start, end] = spanOf(asked);
  const values = valuesBetween(start, end, indicador);
  const heights = values.map(({ y }) => y);
  const limits: Grafico['limits'] = heights.length
    ? [Math.min(...heights), Math.max(...heights)]
    : undefined;

  if (asked.periodo === 'mes') {
    const ticks = daysOf(new Date(end.getTime() - 1).getDate());
    // A day has one value, the first that came, or is a gap in the line.
    const valueAt = (day: number) => values.find(({ moment }) => moment.getDate() === day)?.y;
    return { limits, points: ticks.map(({ at }) => ({ x: at, y: valueAt(at) })), ticks };
  }
  const isDay = asked.periodo === 'dia';
  const points = values
    .sort((a, b) => a.moment.getTime() - b.moment.getTime())
    .map(({ moment, y }) => ({
      x: isDay ? moment.getHours() + moment.getMinutes() / 60 : moment.getMonth() + 1,
      y,
    }));
  return { limits, points, ticks: isDay ? HOURS : MONTHS };
}

/** Those that can be read. Midnight may strike at another time for the back end than here. */
function valuesBetween(start: Date, end: Date, { dados }: GraficoIndicadorRes) {
  const inside = (moment: Date) =>
    new Date(Math.min(Math.max(moment.getTime(), start.getTime()), end.getTime() - 1));

  return (dados ?? []).flatMap(({ data, valor }): Valor[] => {
    const moment = validDate(momentoRes(data));
    const y = numberOf(valor);
    return moment && y !== undefined ? [{ moment: inside(moment), y }] : [];
  });
}

function spanOf({ periodo, ano, mes, dia }: PeriodoDoGrafico) {
  if (periodo === 'ano') return [new Date(ano, 0), new Date(ano + 1, 0)] as const;
  if (periodo === 'mes') return [new Date(ano, mes - 1), new Date(ano, mes)] as const;
  return [new Date(ano, mes - 1, dia), new Date(ano, mes - 1, dia + 1)] as const;
}

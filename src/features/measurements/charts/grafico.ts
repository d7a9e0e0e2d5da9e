import { formatDate, toDia, validDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import {
  type AtributoTimeline,
  imcIsNormal,
  momentoDe,
  numberOf,
  type RegistroTimeline,
} from '@/features/timeline';
import type { Point, Tick } from '@/ui/charts';
import type { Periodo, Tab } from '../periodo';

export interface Ponto extends Point {
  y: number;
  /** Beyond what is healthy. */
  isWarning: boolean;
}

/** One value of each measurement. Of the blood pressure the upper one comes first. */
interface Linha {
  curve: Point[];
  dots: Ponto[];
  sum: number;
}

export interface Grafico {
  /** The newest record, with or without a value. */
  latest: Maybe<RegistroTimeline>;
  /** How many have been measured. */
  count: number;
  lines: Linha[];
  ticks: Tick[];
}

/** What stands above one another, in one hour or on one day. */
interface Coluna {
  oldest: number;
  newest: number;
  /** The values that occurred, the newest first, each with its warning. */
  values: Map<number, boolean>;
}

/** A `Linha` whose measurements still come. */
interface Contagem {
  sum: number;
  columns: Map<string, Coluna>;
}

/**
 * Finds the column that a moment falls into: its hour, or its day. Those that follow one another
 * mostly share it, and to name it is what takes time.
 */
function columnFinder(tab: Tab) {
  let name = '';
  let from = 0;
  let until = 0;
  return (moment: Date) => {
    const time = moment.getTime();
    if (time < from || time > until) {
      name = tab === 'day' ? formatDate(moment, 'HH:00') : toDia(moment);
      from = new Date(time).setHours(tab === 'day' ? moment.getHours() : 0, 0, 0, 0);
      until = time;
    }
    return name;
  };
}

/** What stands under a column. */
const labelOf: Record<Tab, (column: string) => string> = {
  day: (hour) => hour,
  week: (dia) => formatDate(dia, 'DD/MM'),
  month: (dia) => dia.slice(-2),
};

/** From where to where the values of a measurement are healthy. */
const HEALTHY: Partial<Record<AtributoTimeline, [from: number, to: number][]>> = {
  glicemia: [[70, 100]],
  pressao_arterial: [
    [0, 120],
    [0, 80],
  ],
};

/** A weight is judged by its body-mass index, if it has one. */
function isWarning({ atributo, camposAtributo }: RegistroTimeline, value: number, line: number) {
  const imc = numberOf(camposAtributo?.imc_valor);
  if (atributo === 'peso') return !!imc && !imcIsNormal(imc);
  const [from = value, to = value] = HEALTHY[atributo]?.[line] ?? [];
  return value < from || value > to;
}

/**
 * Makes a chart of measurements as their pages come, the newest first. A watch's lie upon one
 * another by the thousand: a value that occurs again in a column is no further dot.
 */
export function graficoBuilder(tab: Tab, periodo: Periodo) {
  const contagens: Contagem[] = [];
  const columnOf = columnFinder(tab);
  let latest: Maybe<RegistroTimeline>;
  let count = 0;

  function add(registro: RegistroTimeline) {
    latest ??= registro;
    const moment = validDate(momentoDe(registro));
    const measured = [registro.valor].flat().map(numberOf);
    if (!moment || !measured.length || measured.includes(undefined)) return;
    const column = columnOf(moment);
    count++;
    measured.forEach((value = 0, line) => {
      const y = Math.round(value * 10) / 10;
      contagens[line] ??= { sum: 0, columns: new Map() };
      contagens[line].sum += value;
      const { columns } = contagens[line];
      const { newest = y, values = new Map() } = columns.get(column) ?? {};
      if (!values.has(y)) values.set(y, isWarning(registro, value, line));
      columns.set(column, { newest, values, oldest: y });
    });
  }

  function build(): Grafico {
    const found = [...(contagens[0]?.columns.keys() ?? [])].reverse();
    const names = tab === 'month' ? daysOf(periodo, found) : found;
    return {
      latest,
      count,
      lines: contagens.map(({ sum, columns }) => ({
        sum,
        curve: names.flatMap((name, x) => pathOf(columns.get(name)).map((y) => ({ x, y }))),
        dots: names.flatMap((name, x) =>
          [...(columns.get(name)?.values ?? [])].map(([y, isWarning]) => ({ x, y, isWarning })),
        ),
      })),
      ticks: names.map((name, at) => ({ at, label: labelOf[tab](name) })),
    };
  }

  return { take: (page: RegistroTimeline[]) => page.forEach(add), build };
}

/** Days with measurements, and some more to find them by. */
const daysOf = ({ dataInicio, dataFim }: Periodo, found: string[]) => {
  const month = dataInicio.slice(0, -2);
  return [...new Set([`${month}01`, `${month}10`, `${month}20`, dataFim, ...found])].sort();
};

/** A line through all values of a column covers no more than one through the outermost. */
function pathOf(column: Coluna | undefined) {
  if (!column) return [];
  const { oldest, newest, values } = column;
  const all = [...values.keys()].reverse();
  const outermost = [Math.min(...all), Math.max(...all)];
  outermost.sort((a, b) => all.indexOf(a) - all.indexOf(b));
  return [oldest, ...outermost, newest].filter((y, place, path) => y !== path[place - 1]);
}

/** "95.5", of a blood pressure "126 / 83". */
export const mediaDe = ({ lines, count }: Grafico) =>
  lines.length > 1
    ? lines.map(({ sum }) => Math.round(sum / count)).join(' / ')
    : ((lines[0]?.sum ?? 0) / count).toFixed(1);

/** The lowest and the highest value of each line. */
export const limitesDe = ({ lines }: Grafico) =>
  lines.map(({ dots }) => {
    const values = dots.map(({ y }) => y);
    return [Math.min(...values), Math.max(...values)] as const;
  });

/*
 * Flattens the nights it is given into spans of time with a stage, and draws each stage as a row
 * of bands over a shared axis of hours. Sleep without a usable duration drops out on the way, and
 * if no span is left nothing is drawn.
 */
import { formatDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { HOUR } from '@/core/util/durations';
import type { RegistroTimeline } from '@/features/timeline';
import { Bands, Plot } from '@/ui/charts';
import { duracaoDe, type Sono } from '../sono';
import { useChartWidth } from './useChartWidth';

/** From the bottom up. */
const STAGES = [
  { stage: 'NA_CAMA', label: 'Dormindo', color: '#7f8cff' },
  { stage: 'SONO_PROFUNDO', label: 'Profundo', color: '#3533a3' },
  { stage: 'SONO_LEVE', label: 'Leve', color: '#65d0f7' },
  { stage: 'REM', label: 'REM', color: '#67d3fb' },
  { stage: 'ACORDADO', label: 'Acordado', color: '#fa6750' },
];

/**
 * A stretch of one stage, its ends in milliseconds as Date counts them.
 */
interface Span {
  stage: Maybe<string>;
  from: number;
  to: number;
}

/**
 * Returns a list of one or none, so that flatMap leaves out what has no duration.
 */
function spanOf(sono: Sono, stage: Maybe<string>): Span[] {
  const duracao = duracaoDe(sono);
  return duracao ? [{ stage, ...duracao }] : [];
}

/** A night without stages was slept through, as far as anybody knows. */
const spansOf = ({ camposAtributo }: RegistroTimeline) =>
  camposAtributo?.intervalos?.length
    ? camposAtributo.intervalos.flatMap((each) => spanOf(each, each.estagio))
    : spanOf(camposAtributo, 'NA_CAMA');

/**
 * Rounds down in local time and returns milliseconds: 23:40 becomes 23:00.
 */
const wholeHour = (time: number) => new Date(time).setMinutes(0, 0, 0);

/** The stages of a night over its hours. */
export function SonoDiaGraph({ data }: { data: RegistroTimeline[] }) {
  // Has to stay above the early return, since hooks must run in the same order on every render.
  const width = useChartWidth();
  const spans = data.flatMap(spansOf);
  if (!spans.length) return null;

  // Taken over the spans of all stages, so that every row shares the same hours.
  const [begin, end] = [
    Math.min(...spans.map((span) => span.from)),
    Math.max(...spans.map((span) => span.to)),
  ];
  // Leaves some room at both ends. A night from 23:10 to 06:50 gets an axis from 22:00 to 07:00.
  const [from, to] = [wholeHour(begin) - HOUR, wholeHour(end) + HOUR];
  // One tick more than there are hours between the ends, as both ends have one: from 22:00 to
  // 07:00 that makes 10.
  const hours = Array.from({ length: Math.round((to - from) / HOUR) + 1 }, (_, hour) => {
    const at = from + hour * HOUR;
    return { at, label: formatDate(new Date(at), 'HH') };
  });
  // The description names the true first and last moment, not the rounded ends of the axis.
  const [asleep, awake] = [begin, end].map((time) => formatDate(new Date(time), 'HH:mm'));

  // Each stage takes one unit of height. The band of row 0 reaches from 0.2 to 0.7 and its label
  // stands at 0.45, the middle.
  return (
    <Plot
      description={`Sono das ${asleep} às ${awake}`}
      height={260}
      width={width}
      x={{ from, to, ticks: hours, room: 10, grid: 'dashed' }}
      y={{
        from: 0,
        to: STAGES.length,
        ticks: STAGES.map(({ label }, row) => ({ at: row + 0.45, label })),
        grid: 'none',
      }}
    >
      {STAGES.map(({ stage, color }, row) => (
        <Bands
          bottom={row + 0.2}
          color={color}
          key={stage}
          spans={spans.filter((span) => span.stage === stage)}
          top={row + 0.7}
        />
      ))}
    </Plot>
  );
}

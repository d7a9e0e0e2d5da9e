/*
 * Adds up the sleep of each day in minutes, then draws it as bars in hours over all the days of
 * the period, with the average above. Days are matched by their name between the records and the
 * period, so both sides have to write a day alike.
 */
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/format';
import { formatMinutesToHourAndMinutes, type RegistroTimeline } from '@/features/timeline';
import { Bars, Plot } from '@/ui/charts';
import { colors, space } from '@/ui/theme';
import { diasDe, type Periodo, type Tab } from '../periodo';
import { porDia } from '../porDia';
import { sonoDe } from '../sono';
import { Media } from './Media';
import { useChartWidth } from './useChartWidth';

/**
 * In minutes, the most that one day can count for, however much its records add up to.
 */
const DAY = 24 * 60;

/** The minutes slept on each day. */
const minutesByDay = (dados: RegistroTimeline[]) =>
  new Map([...porDia(dados)].map(([dia, ofDay]) => [dia, Math.min(sonoDe(ofDay), DAY)]));

/**
 * By tab: how a day is written, how many days lie from one label to the next, and the shape of a
 * bar.
 */
const LOOKS = {
  week: { format: 'DD/MM', every: 1, bar: { width: 20, radius: 4 } },
  month: { format: 'DD', every: 2, bar: { width: 7, radius: 2 } },
};

interface SonoSemanaMesGraphProps {
  dados: RegistroTimeline[];
  periodo: Periodo;
  /**
   * The day is excluded because LOOKS has no entry for it.
   */
  tab: Exclude<Tab, 'day'>;
}

/** How long the member slept on each day of a week or a month. */
export function SonoSemanaMesGraph({ dados, periodo, tab }: SonoSemanaMesGraphProps) {
  const width = useChartWidth();
  const { format, every, bar } = LOOKS[tab];
  const minutes = minutesByDay(dados);
  const slept = [...minutes.values()];
  // Divides by the days that have records, not by the length of the period: 420 and 480 minutes in
  // a week average 450. Without records the divisor is 1 and the average 0 instead of NaN.
  const average = slept.reduce((sum, each) => sum + each, 0) / (slept.length || 1);
  const media = formatMinutesToHourAndMinutes(average);

  const days = diasDe(periodo);
  // The last day is labelled whatever its place: in a month of 30 days the labels stand at 0, 2
  // and so on to 28, and at 29.
  const last = days.length - 1;
  // In hours. The 0 keeps the maximum of an empty list from being minus infinity.
  const most = Math.max(0, ...slept) / 60;
  // Leaves two hours or more above the highest bar, but never passes 24: a longest night of 7.5
  // hours gives 8 + 2 = 10, and one of 23 gives 24.
  const top = Math.min(24, Math.ceil(most) + 2);

  return (
    <View style={styles.chart}>
      <Media tab={tab} value={media} />
      <Plot
        description={`Tempo de sono por dia, em média ${media}`}
        height={260}
        width={width}
        x={{
          from: 0,
          to: last,
          ticks: days.map((dia, at) => ({
            at,
            label: at % every === 0 || at === last ? formatDate(dia, format) : '',
          })),
          room: 20,
          grid: 'none',
        }}
        y={{
          from: 0,
          to: top,
          ticks: Array.from({ length: Math.floor(top / 2) + 1 }, (_, step) => ({
            at: 2 * step,
            label: `${2 * step} h`,
          })),
        }}
      >
        <Bars
          color={colors.green}
          points={days.flatMap((dia, x) => {
            // A day without sleep gets no bar but keeps its place, since x is its index among all
            // days.
            const asleep = minutes.get(dia);
            return asleep ? [{ x, y: asleep / 60 }] : [];
          })}
          {...bar}
        />
      </Plot>
    </View>
  );
}

const styles = StyleSheet.create({ chart: { gap: space.m } });

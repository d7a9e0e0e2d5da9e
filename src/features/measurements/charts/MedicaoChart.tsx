/*
 * Draws a finished Grafico: the average and the value last pressed on top, below them one curve
 * for each line and the dots of all lines together. Grouping, rounding and warnings are already
 * settled in the Grafico; here its limits become the range of the y axis and the spoken
 * description. It needs at least one dot, as the limits of nothing are infinite.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type AtributoMedicao, timelineAtributesTitles, timelineUnits } from '@/features/timeline';
import { Curve, Dots, Plot } from '@/ui/charts';
import { colors, space } from '@/ui/theme';
import type { Tab } from '../periodo';
import { type Grafico, limitesDe, mediaDe, type Ponto } from './grafico';
import { Media, Valor } from './Media';
import { useChartWidth } from './useChartWidth';

const LINE = 'rgba(0, 78, 76, 0.6)';

/** So many dots, as a watch brings, would run into one another. */
const CROWD = 150;

const colorOf = ({ isWarning }: Ponto) => (isWarning ? colors.zelora.orange : colors.green);

interface MedicaoChartProps {
  atribute: AtributoMedicao;
  /**
   * Words the average only; the columns were already formed when the chart was built.
   */
  tab: Tab;
  grafico: Grafico;
  showMedia?: boolean;
}

/** The measurements of a period as a line of dots; those beyond what is healthy are orange. */
export function MedicaoChart({ atribute, tab, grafico, showMedia = true }: MedicaoChartProps) {
  const width = useChartWidth();
  // Holds the dot object itself, not its value. A rebuilt chart has new objects, so an old
  // selection drops out by identity even if an equal value is still drawn.
  const [pressed, setPressed] = useState<Ponto>();
  const { lines, ticks, count } = grafico;
  // Both lines of a blood pressure are pressed and drawn as one set of dots.
  const points = lines.flatMap(({ dots }) => dots);
  // A dot of what was shown before the last change is no longer there.
  const selected = pressed && points.includes(pressed) ? pressed.y : undefined;

  const unit = timelineUnits[atribute];
  const limits = limitesDe(grafico);
  // One end of every line, joined for the description: limits of [120, 121] and [80, 85] give "120
  // / 80" and "121 / 85".
  const [lowest, highest] = [0, 1].map((end) => limits.map((each) => each[end]).join(' / '));
  // The axis spans all lines at once, so the same pressures give 80 and 121, and the plot runs
  // from 80 to 126.
  const [min, max] = [Math.min(...limits.flat()), Math.max(...limits.flat())];
  // A single value has equal limits. It gets room on both sides, 70 being drawn between 68 and 72,
  // which puts it in the middle. One blood pressure has two lines and doesn't count as alone.
  const isAlone = count === 1 && lines.length === 1;

  // The x of a dot is the index of its tick, hence an axis from 0 to the last index.
  return (
    <View style={styles.chart}>
      <View style={styles.values}>
        {showMedia && <Media tab={tab} unit={unit} value={mediaDe(grafico)} />}
        {!!selected && <Valor label="valor selecionado" unit={unit} value={selected} />}
      </View>
      <Plot
        description={`${timelineAtributesTitles[atribute]}: de ${lowest} a ${highest} ${unit ?? ''}`.trim()}
        height={220}
        onPressPoint={setPressed}
        points={points}
        width={width}
        x={{ from: 0, to: ticks.length - 1, ticks, room: 20, grid: 'dashed' }}
        y={{ from: isAlone ? min - 2 : min, to: isAlone ? max + 2 : max + 5, room: 10 }}
      >
        {lines.map(({ curve }, line) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: each line has its place
          <Curve color={LINE} key={line} points={curve} />
        ))}
        <Dots colorOf={colorOf} points={points} radius={points.length > CROWD ? 3 : undefined} />
      </Plot>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { gap: space.m },
  values: { flexDirection: 'row', gap: space.m, justifyContent: 'space-between' },
});

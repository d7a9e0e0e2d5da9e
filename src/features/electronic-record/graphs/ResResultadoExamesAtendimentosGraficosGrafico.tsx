/*
 * Draws one indicator as a card that can be pressed, with a curve and dots over the asked period.
 * `graficoDe` turns the raw values into points, ticks and limits, and `alturaDe` makes the upright
 * axis from those limits. The press hands over the raw indicator, not the points, so the list
 * behind it also has the values that a month's chart leaves out when a day has several.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { formatarNumber } from '@/core/format';
import { useNavigation } from '@/core/navigation';
import { Curve, Dots, Plot } from '@/ui/charts';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { careCard, colors, flex, row, space } from '@/ui/theme';
import type { ResRoutes } from '../routes';
import { alturaDe, graficoDe, type PeriodoDoGrafico } from './grafico';
import type { GraficoIndicadorRes } from './records';

interface GraficoProps {
  grafico: GraficoIndicadorRes;
  periodo: PeriodoDoGrafico;
}

const LINE = '#62b47f';
const DOT = '#2cdec5';

/** Margins of the page and of the chart. */
const AROUND = 70;

/** The values of one indicator over a period. A press lists them. */
export function ResResultadoExamesAtendimentosGraficosGrafico({ grafico, periodo }: GraficoProps) {
  const navigation = useNavigation<ResRoutes>();
  // A window 390 wide leaves 320 for the plot.
  const width = useWindowDimensions().width - AROUND;
  const { points, ticks, limits } = graficoDe(grafico, periodo);
  // Limits of 90 and 101.5 in g/dL read "de 90 a 101,5 g/dL". Without values there are no limits,
  // and the axis falls back to its default of nought to ten.
  const says = limits
    ? `de ${limits.map(formatarNumber).join(' a ')} ${grafico.unidade ?? ''}`
    : 'sem valores';
  // Read out for the card and for the plot alike. The trim takes off the space that a missing unit
  // leaves at the end.
  const description = `${grafico.descricao ?? ''}: ${says}`.trim();

  return (
    <Touchable
      accessibilityLabel={description}
      onPress={() => navigation.navigate('ResResultadoExamesAtendimentosGraficoOverview', grafico)}
      style={styles.card}
    >
      <View style={styles.title}>
        <Text look="strong" style={flex}>
          {grafico.descricao}
        </Text>
        <svgIcons.ArrowRight />
      </View>
      <View style={styles.panel}>
        <Plot
          description={description}
          height={240}
          width={width}
          x={{
            from: ticks[0]?.at ?? 0,
            to: ticks.at(-1)?.at ?? 0,
            ticks,
            grid: 'dashed',
            line: false,
            tilted: true,
          }}
          y={{ ...alturaDe(limits), line: false }}
        >
          <Curve color={LINE} points={points} />
          <Dots colorOf={() => DOT} points={points} radius={4} />
        </Plot>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { ...careCard, gap: space.s, overflow: 'hidden', paddingTop: space.m },
  title: { ...row, gap: space.s, paddingHorizontal: space.m },
  panel: { alignItems: 'center', backgroundColor: colors.white, paddingVertical: space.s },
});

/*
 * Lists the moments and values of one indicator, taken from the params that the pressed chart
 * handed over, so nothing is loaded here. Moments pass through `momentoRes` before they are
 * formatted: 17:30 from the back end reads 14:30. A missing value becomes a dash, while a nought
 * is still shown as a number with its unit.
 */
import { StyleSheet, View } from 'react-native';
import { formatarNumber, formatDate } from '@/core/format';
import { useParams } from '@/core/navigation';
import { ListContent } from '@/ui/kit/ListContent';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { momentoRes } from '../momentoRes';
import type { ResRoutes } from '../routes';

/** The values behind a chart. */
export function ResResultadoExamesAtendimentosGraficoOverview() {
  const { descricao, unidade, dados } = useParams<
    ResRoutes,
    'ResResultadoExamesAtendimentosGraficoOverview'
  >();
  // Marks the row that closes the box. A single row is both first and last and gets all four
  // corners rounded; without data this is -1, which matches no row.
  const last = (dados?.length ?? 0) - 1;

  return (
    <ListContent
      list={dados ?? []}
      renderRow={({ data, valor }, place) => (
        <View style={[styles.value, place === 0 && styles.first, place === last && styles.last]}>
          <Text look="caption" style={styles.moment}>
            {formatDate(momentoRes(data), 'DD/MM/YYYY [às] HH:mm')}
          </Text>
          <Text look="note" style={styles.number}>
            {valor == null ? '-' : `${formatarNumber(valor)} ${unidade ?? ''}`}
          </Text>
        </View>
      )}
      rowKey={(_, place) => place}
      title={`Histórico ${descricao ?? ''}`}
    />
  );
}

const RADIUS = 8;

const styles = StyleSheet.create({
  // Together they are one box, however many.
  value: {
    ...row,
    backgroundColor: colors.lightGray8,
    gap: space.m,
    justifyContent: 'space-between',
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  first: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS, paddingTop: space.m },
  last: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS, paddingBottom: space.m },
  // The number stays beside its unit: it is the moment that takes two lines.
  moment: { flexShrink: 1 },
  number: { flexShrink: 0, maxWidth: '75%', textAlign: 'right' },
});

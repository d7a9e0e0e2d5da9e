import { StyleSheet, View } from 'react-native';
import { colors, space } from '@/ui/theme';

interface SegmentedProgressBarProps {
  /** From 0. */
  index: number;
  qtyItems: number;
}

/** How far one is in a row of steps. */
export function SegmentedProgressBar({ index, qtyItems }: SegmentedProgressBarProps) {
  // Many steps still have to be seen.
  const marginHorizontal = Math.min(4, 40 / qtyItems);
  return (
    <View
      // No "progressbar", which tells that something is under way.
      accessibilityLabel={`Pergunta ${index + 1} de ${qtyItems}`}
      accessible
      role="img"
      style={styles.bar}
    >
      {Array.from({ length: qtyItems }, (_, item) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a segment is its place
          key={item}
          style={[styles.segment, { marginHorizontal }, item <= index && styles.reached]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginBottom: space.s, marginTop: 50 },
  segment: {
    backgroundColor: colors.lightLimeGreen3,
    borderRadius: 2,
    flex: 1,
    height: 4,
  },
  reached: { backgroundColor: colors.limeGreen },
});

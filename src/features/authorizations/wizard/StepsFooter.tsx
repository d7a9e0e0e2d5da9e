import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/ui/kit/Button';
import { Shadow } from '@/ui/kit/Shadow';
import { colors, space } from '@/ui/theme';

interface StepsFooterProps {
  steps: number;
  /** How many of the bars are filled. */
  selected?: number;
  label?: string;
  /** Only the look: a press still comes through, so that the step can say what is missing. */
  disabled?: boolean;
  loading?: boolean;
  onPress: () => void;
  /** Between the bars and the button. */
  children?: ReactNode;
}

export function StepsFooter({
  steps,
  selected = 0,
  label = 'Próximo',
  disabled = false,
  loading,
  onPress,
  children,
}: StepsFooterProps) {
  const { bottom } = useSafeAreaInsets();
  const filled = Math.min(selected, steps);
  const bars = Array.from({ length: steps }, (_, bar) => bar);

  return (
    <Shadow style={[styles.band, { paddingBottom: space.m + bottom }]}>
      <View accessible aria-label={`Etapa ${filled} de ${steps}`} role="img" style={styles.bars}>
        {bars.map((bar) => (
          <View key={bar} style={[styles.bar, bar < filled && styles.filled]} />
        ))}
      </View>
      {children}
      <Button
        label={label}
        loading={loading}
        onPress={onPress}
        type={disabled ? 'gray' : 'green'}
      />
    </Shadow>
  );
}

const styles = StyleSheet.create({
  band: { backgroundColor: colors.white, gap: space.m, padding: space.m },
  bars: { flexDirection: 'row', gap: space.s },
  bar: { backgroundColor: `${colors.limeGreen}20`, borderRadius: 4, flex: 1, height: 4 },
  filled: { backgroundColor: colors.limeGreen },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsCovered } from '@/core/hooks';
import { Button } from '@/ui/kit/Button';
import { Shadow } from '@/ui/kit/Shadow';
import { Shield } from '@/ui/kit/Shield';
import { DOUBLE_TAP } from '@/ui/kit/touchSize';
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
  const isCovered = useIsCovered();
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
      {/* Every step has its button in the same place: who taps on would skip one. */}
      {!isCovered && <Shield rest={2 * DOUBLE_TAP} />}
    </Shadow>
  );
}

const styles = StyleSheet.create({
  band: { backgroundColor: colors.white, gap: space.m, padding: space.m },
  bars: { flexDirection: 'row', gap: space.s },
  bar: { backgroundColor: `${colors.limeGreen}20`, borderRadius: 4, flex: 1, height: 4 },
  filled: { backgroundColor: colors.limeGreen },
});

import { StyleSheet } from 'react-native';
import { countdown } from '@/core/format';
import { useSecondsLeft } from '@/core/hooks';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

/** What is left until a moment. */
export function ContadorExpiracao({ date }: { date: string }) {
  const seconds = useSecondsLeft(Date.parse(date));

  return (
    <Text
      accessibilityRole="timer"
      color={colors.limeGreen}
      look="title"
      style={styles.steady}
      weight="bold"
    >
      {countdown(seconds * 1000)}
    </Text>
  );
}

const styles = StyleSheet.create({ steady: { fontVariant: ['tabular-nums'] } });

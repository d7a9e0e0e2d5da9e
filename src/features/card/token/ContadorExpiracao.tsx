import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { countdown } from '@/core/format';
import { clock } from '@/platform/clock';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

const SECOND = 1000;

/** What is left until a moment. It reads the clock at every change, so it is right after a sleep. */
export function ContadorExpiracao({ date }: { date: string }) {
  const end = Date.parse(date);
  const [now, setNow] = useState(clock.now);
  const seconds = Math.max(0, Math.floor((end - now) / SECOND));

  useEffect(() => {
    const nextChange = end - seconds * SECOND + 1;
    return seconds > 0 ? clock.at(nextChange, () => setNow(clock.now())) : undefined;
  }, [end, seconds]);

  return (
    <Text
      accessibilityRole="timer"
      color={colors.limeGreen}
      size={18}
      style={styles.steady}
      weight="bold"
    >
      {countdown(seconds * SECOND)}
    </Text>
  );
}

const styles = StyleSheet.create({ steady: { fontVariant: ['tabular-nums'] } });

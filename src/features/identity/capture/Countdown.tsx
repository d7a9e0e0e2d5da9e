import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { clock } from '@/platform/clock';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

const FROM = 3;
const BEAT = 700;

/** Counts down while it is on screen; taken away early, it never finishes. */
export function Countdown({ onFinish }: { onFinish: () => void }) {
  const [left, setLeft] = useState(FROM);
  const finish = useEffectEvent(onFinish);

  useEffect(() => clock.after(BEAT, () => (left > 1 ? setLeft(left - 1) : finish())), [left]);

  return (
    <View pointerEvents="none" style={styles.overlay}>
      <Animated.View key={left} style={beating}>
        <Text
          allowFontScaling={false}
          color={colors.white}
          size={120}
          style={styles.number}
          weight="bold"
        >
          {left}
        </Text>
      </Animated.View>
    </View>
  );
}

const beating = {
  animationDuration: BEAT,
  animationName: {
    from: { opacity: 0, transform: [{ scale: 1.4 }] },
    '30%': { opacity: 1, transform: [{ scale: 1 }] },
    to: { opacity: 0.6, transform: [{ scale: 1 }] },
  },
} as const;

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  number: { textShadowColor: colors.blackOpacity60, textShadowRadius: 16 },
});

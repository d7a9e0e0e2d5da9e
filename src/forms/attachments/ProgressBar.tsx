import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { colors, space } from '@/ui/theme';

/** From 0 to 100. */
export function ProgressBar({ progress }: { progress: number }) {
  const done = Math.min(100, Math.max(0, progress));
  const shown = useSharedValue(done);
  const width = useSharedValue(300);

  useEffect(() => shown.set(withTiming(done, { duration: 100 })), [done, shown]);
  const position = useAnimatedStyle(() => ({
    transform: [{ translateX: (shown.get() / 100 - 1) * width.get() }],
  }));

  return (
    <View
      accessible
      accessibilityLabel="Envio"
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: done }}
      onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}
      style={styles.track}
    >
      <Animated.View style={[styles.bar, position]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    marginVertical: space.m,
    borderRadius: 4,
    backgroundColor: '#EFEFEF',
    overflow: 'hidden',
  },
  bar: { height: 8, backgroundColor: colors.limeGreen },
});

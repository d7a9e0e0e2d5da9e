import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { colors } from '../theme';

const SWING = [15, -10, 5, -5, 0];

/** Frames the picture of a notice, which swings once when the dialog has opened. */
export function BoxIcon({ children }: { children: ReactNode }) {
  const degrees = useSharedValue(0);
  const swing = useAnimatedStyle(() => ({ transform: [{ rotate: `${degrees.get()}deg` }] }));

  useEffect(() => {
    const moves = SWING.map((to) => withTiming(to, { duration: 200 }));
    degrees.set(withDelay(500, withSequence(...moves)));
  }, [degrees]);

  return (
    <View style={styles.frame}>
      <Animated.View style={swing}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    backgroundColor: colors.lightGray,
    borderRadius: 35,
    height: 132,
    justifyContent: 'center',
    width: 132,
  },
});

import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';

const TEXT = 'Buscando locais, aguarde...';
const RADIUS = 10;

/** Covers the map while a magnifier circles over it. */
export function Searching() {
  const live = useLiveRegion(TEXT);
  const angle = useSharedValue(0);

  useEffect(() => {
    angle.set(withRepeat(withTiming(2 * Math.PI, { duration: 1400, easing: Easing.linear }), -1));
  }, [angle]);

  const circling = useAnimatedStyle(() => ({
    transform: [
      { translateX: RADIUS * Math.cos(angle.get()) },
      { translateY: RADIUS * Math.sin(angle.get()) },
    ],
  }));

  return (
    <View accessibilityLabel={TEXT} aria-busy style={styles.layer} {...live}>
      <Animated.View style={circling}>
        <Icon color={colors.white} name="search" size={56} />
      </Animated.View>
      <Text color={colors.white} look="lead" style={styles.text} weight="bold">
        {TEXT}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.l,
    padding: space.m,
    backgroundColor: colors.blackOpacity60,
  },
  text: { textAlign: 'center' },
});

import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { clock } from '@/platform/clock';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import { hideToast } from './slice';

const FADE = 300;
const HOLD = 3000;

/** Congratulates on points just won, over whatever is open, and goes by itself. */
export function GamificationToast() {
  const dispatch = useAppDispatch();
  const points = useAppSelector(({ gamificationToast }) => gamificationToast.points);
  const news = `Você acaba de conquistar ${points} ${points === 1 ? 'ponto' : 'pontos'} de vitalidade!`;
  const live = useLiveRegion(`Parabéns! ${news}`);
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const leave = useEffectEvent(() => {
    opacity.set(withTiming(0, { duration: FADE }));
    clock.after(FADE, () => dispatch(hideToast()));
  });
  useEffect(() => {
    opacity.set(withTiming(1, { duration: FADE }));
    return clock.after(HOLD, () => leave());
  }, [opacity]);

  return (
    <View pointerEvents="none" style={styles.layer}>
      <Animated.View {...live} role="status" style={[styles.banner, fade]}>
        <View style={styles.points}>
          <Text size={25} weight="bold">
            {points}
          </Text>
          <svgIcons.GamificationScore size={22} />
        </View>
        <View style={styles.texts}>
          <Text look="label">Parabéns!</Text>
          <Text look="detail">{news}</Text>
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    alignItems: 'center',
    left: 0,
    paddingHorizontal: space.m,
    position: 'absolute',
    right: 0,
    top: 50,
    zIndex: 1000,
  },
  banner: { ...row, backgroundColor: colors.zelora.toast, borderRadius: 16, gap: 10, padding: 10 },
  points: { ...row, backgroundColor: colors.white, borderRadius: 16, gap: 4, padding: space.m },
  texts: { flex: 1, gap: 5 },
});

import { useEffect, useReducer } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { colors as colorsV2 } from '../colorsV2';
import { dropClick } from './dropClick';
import { Pressable } from './Pressable';

const KNOB = 15;
const SPACE = 5;
const WIDTH = 45;
const TRAVEL = WIDTH - 2 * SPACE - KNOB;

/** How far, in seconds, a release carries the knob on: a flick decides, a slow release does not. */
const CARRY = 0.1;

export interface SwitchProps {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  /** What is switched, for screen readers. */
  accessibilityLabel?: string;
}

export function Switch({
  value = false,
  onValueChange,
  disabled = false,
  accessibilityLabel,
}: SwitchProps) {
  const offset = useSharedValue(value ? TRAVEL : 0);
  const grabbedAt = useSharedValue(0);
  const reported = useSharedValue(value);
  const [moves, countMove] = useReducer((count) => count + 1, 0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a move that the owner didn't follow is taken back
  useEffect(() => {
    if (value === reported.get()) return;
    reported.set(value);
    offset.set(withTiming(value ? TRAVEL : 0));
  }, [value, moves, offset, reported]);

  function report(next: boolean) {
    countMove();
    onValueChange?.(next);
  }

  function press() {
    reported.set(!value);
    offset.set(slideTo(value ? 0 : TRAVEL));
    report(!value);
  }

  function release(next: boolean, changed: boolean) {
    dropClick();
    if (changed) report(next);
  }

  const drag = Gesture.Pan()
    .enabled(!disabled)
    .activeOffsetX([-5, 5])
    .failOffsetY([-15, 15])
    .onStart(() => grabbedAt.set(offset.get()))
    .onUpdate(({ translationX }) => {
      offset.set(clamp(grabbedAt.get() + translationX, 0, TRAVEL));
    })
    .onEnd(({ velocityX }) => {
      const next = offset.get() + velocityX * CARRY > TRAVEL / 2;
      offset.set(slideTo(next ? TRAVEL : 0));
      scheduleOnRN(release, next, next !== reported.get());
      reported.set(next);
    });

  const track = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      offset.get(),
      [0, TRAVEL],
      [colorsV2.black_20, colorsV2.lime],
    ),
  }));
  const knob = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <Pressable
        accessibilityLabel={accessibilityLabel}
        accessibilityRole="switch"
        aria-checked={value}
        disabled={disabled}
        hitSlop={10}
        onPress={press}
      >
        <Animated.View style={[styles.track, track]}>
          <Animated.View style={[styles.knob, knob]} />
        </Animated.View>
      </Pressable>
    </GestureDetector>
  );
}

function slideTo(offset: number) {
  'worklet';
  return withSpring(offset, { overshootClamping: true });
}

const styles = StyleSheet.create({
  track: { width: WIDTH, padding: SPACE, borderRadius: 50 },
  knob: { width: KNOB, height: KNOB, borderRadius: KNOB, backgroundColor: colorsV2.white },
});

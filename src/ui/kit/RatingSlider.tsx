import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { hitSlop } from '../styleGuide';
import { colors, fonts, row, space } from '../theme';
import { dropClick } from './dropClick';
import { Pressable } from './Pressable';

export const KNOB_SIZE = 30;
export const DOT_SIZE = 8;

const SCORES = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
const BEST = 10;
const NONE = -1;

export interface RatingSliderProps {
  value?: number;
  /** Hears the score when the bar has come to rest on it. */
  onChange: (score: number) => void;
}

/** A score from 0 to 10. */
export function RatingSlider({ value, onChange }: RatingSliderProps) {
  const score = useSharedValue(value ?? NONE);
  const grabbedAt = useSharedValue(0);
  const width = useSharedValue(0);

  useEffect(() => {
    if (value !== undefined && value !== score.get()) score.set(withTiming(value));
  }, [value, score]);

  function moveTo(next: number) {
    'worklet';
    score.set(
      withTiming(next, undefined, (ended) => {
        if (ended) scheduleOnRN(onChange, next);
      }),
    );
  }

  const drag = Gesture.Pan()
    .activeOffsetX([-5, 5])
    .failOffsetY([-15, 15])
    .onStart(() => grabbedAt.set(Math.max(0, score.get())))
    .onUpdate(({ translationX }) => {
      const moved = (translationX / (width.get() - KNOB_SIZE)) * BEST;
      score.set(clamp(grabbedAt.get() + moved, 0, BEST));
    })
    .onEnd(() => {
      // Half-way counts for the lower score.
      moveTo(Math.ceil(score.get() - 0.5));
      scheduleOnRN(dropClick);
    });

  const bar = useAnimatedStyle(() => ({
    opacity: withTiming(score.get() > NONE ? 1 : 0),
    width: KNOB_SIZE + (Math.max(0, score.get()) / BEST) * (width.get() - KNOB_SIZE),
    backgroundColor: interpolateColor(
      score.get(),
      [0, 2.5, 5, 7.5, 10],
      [colors.red, colors.orange, colors.yellow, colors.limeGreen, colors.green],
    ),
  }));

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View accessibilityLabel="Nota de 0 a 10" accessibilityRole="radiogroup">
        <View style={styles.labels}>
          {SCORES.map((index) => (
            <RatingLabel
              key={index}
              index={index}
              currentIndex={score}
              selected={index === value}
              onPress={() => moveTo(index)}
            />
          ))}
        </View>
        <View style={styles.frame}>
          <View
            onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}
            style={styles.track}
          >
            <Animated.View style={[styles.bar, bar]} />
            {SCORES.map((index) => (
              <RatingDot key={index} onPress={() => moveTo(index)} />
            ))}
          </View>
        </View>
      </View>
    </GestureDetector>
  );
}

interface RatingLabelProps {
  index: number;
  currentIndex: SharedValue<number>;
  selected: boolean;
  onPress: () => void;
}

export function RatingLabel({ index, currentIndex, selected, onPress }: RatingLabelProps) {
  const digit = useAnimatedStyle(() => ({
    color: interpolateColor(
      currentIndex.get(),
      [index - 1, index, index + 1],
      [colors.mediumGray, colors.green, colors.mediumGray],
    ),
    fontFamily: currentIndex.get() === index ? fonts.corviaSansBold : fonts.corviaSans,
  }));
  return (
    <Pressable
      accessibilityLabel={`Nota ${index}`}
      accessibilityRole="radio"
      aria-checked={selected}
      hitSlop={hitSlop}
      onPress={onPress}
      style={styles.label}
    >
      <Animated.Text maxFontSizeMultiplier={1.3} style={[styles.digit, digit]}>
        {index}
      </Animated.Text>
    </Pressable>
  );
}

/** Screen readers know a score by its label. */
export function RatingDot({ onPress }: { onPress: () => void }) {
  return (
    <Pressable
      accessible={false}
      aria-hidden
      tabIndex={-1}
      hitSlop={hitSlop}
      onPress={onPress}
      style={styles.dotArea}
    >
      <View style={styles.dot} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  labels: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: space.xs,
  },
  label: { width: KNOB_SIZE, height: 40, alignItems: 'center', justifyContent: 'center' },
  digit: { fontSize: 16 },
  frame: { padding: space.xxs, borderWidth: 1, borderColor: colors.mediumGray, borderRadius: 99 },
  track: {
    ...row,
    justifyContent: 'space-between',
    height: KNOB_SIZE,
    borderRadius: KNOB_SIZE,
    backgroundColor: colors.menuBorderGray,
  },
  bar: { position: 'absolute', top: 0, left: 0, height: KNOB_SIZE, borderRadius: KNOB_SIZE },
  dotArea: {
    width: KNOB_SIZE,
    height: KNOB_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE,
    borderWidth: 0.5,
    borderColor: colors.mediumGray,
    backgroundColor: colors.white,
  },
});

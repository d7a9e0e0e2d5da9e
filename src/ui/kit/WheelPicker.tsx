import isEqual from 'fast-deep-equal';
import { createContext, use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Text } from '../Text';
import { colors, FONT_SIZE_MULTIPLIER, space } from '../theme';
import { adjustable } from './adjustable';
import { useSnap } from './useSnap';

const ITEM = 50;
const ROWS = 5;
const MIDDLE = (ITEM * (ROWS - 1)) / 2;

/** Letters that find room in one line of an enlarged text. Two such lines would overlap the next. */
const ONE_LINE = 24;

/** And in two. A third one would overlap the next label at any size, so longer ones are smaller. */
const TWO_LINES = 2 * ONE_LINE;

/** More options than a month has days. */
const LONG = 32;
const WORTH_LEAPS = 20;

export interface WheelPickerProps<Value> {
  data?: readonly { value: Value; label: string }[];
  value?: Value;
  onChange?: (value: Value) => void;
  /** Lines of each label. */
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/** What stops each wheel of a sheet. */
export const WheelStops = createContext<Set<() => void> | undefined>(undefined);

/** A wheel of options, standing on the first one when none has the given value. */
export function WheelPicker<Value>({
  data = [],
  value,
  onChange,
  numberOfLines = 2,
  style,
  accessibilityLabel,
}: WheelPickerProps<Value>) {
  const chosen = data.findIndex((option) => isEqual(option.value, value));
  const start = Math.max(0, chosen);
  const headingFor = useRef(start);

  const { position, gesture, moveTo, stop } = useSnap({
    axis: 'y',
    itemSize: ITEM,
    last: Math.max(0, data.length - 1),
    start,
    isLong: data.length >= LONG,
    onChoose(index) {
      headingFor.current = index;
      const option = data[index];
      if (option && index !== chosen) onChange?.(option.value);
    },
  });

  useEffect(() => {
    if (start === headingFor.current) return;
    headingFor.current = start;
    position.set(start);
  }, [start, position]);

  const stops = use(WheelStops);
  const stopNow = useEffectEvent(stop);
  useEffect(() => {
    const entry = () => stopNow();
    stops?.add(entry);
    return () => void stops?.delete(entry);
  }, [stops]);

  const rolled = useRef(0);
  const mouse = {
    /** A notch of a mouse's wheel is one option; a trackpad's small steps add up to one. */
    onWheel({ deltaY }: { deltaY: number }) {
      rolled.current += deltaY;
      if (Math.abs(rolled.current) < ITEM) return;
      moveTo(headingFor.current + Math.sign(rolled.current));
      rolled.current = 0;
    },
  };

  const longest = Math.max(...data.map(({ label }) => label.length));
  const near = useNear(position, start);
  const turn = useAnimatedStyle(() => ({
    transform: [{ translateY: MIDDLE - position.get() * ITEM }],
  }));

  return (
    <GestureDetector gesture={gesture}>
      <View
        {...adjustable({
          label: accessibilityLabel,
          text: data[start]?.label,
          leap: data.length >= WORTH_LEAPS ? 10 : undefined,
          onStep: (step) => moveTo(start + step),
        })}
        {...mouse}
        style={[styles.wheel, style]}
      >
        <View style={styles.band} />
        <Animated.View style={turn}>
          {data.slice(near.from, near.to).map((option, offset) => {
            const index = near.from + offset;
            return (
              <Pressable
                accessible={false}
                key={index}
                onPress={() => moveTo(index)}
                style={[styles.item, { top: index * ITEM }]}
                tabIndex={-1}
              >
                <Text
                  maxFontSizeMultiplier={longest > ONE_LINE ? 1 : FONT_SIZE_MULTIPLIER}
                  numberOfLines={numberOfLines}
                  size={longest > TWO_LINES ? 14 : 18}
                  style={styles.label}
                >
                  {option.label}
                </Text>
              </Pressable>
            );
          })}
        </Animated.View>
        <View style={[styles.veil, styles.above]} />
        <View style={[styles.veil, styles.below]} />
      </View>
    </GestureDetector>
  );
}

/** Long wheels draw only what is near the middle, in groups so that turning rarely renders. */
function useNear(position: SharedValue<number>, start: number) {
  const [group, setGroup] = useState(Math.round(start / GROUP));
  useAnimatedReaction(
    () => Math.round(position.get() / GROUP),
    (next, previous) => {
      if (next !== previous) scheduleOnRN(setGroup, next);
    },
  );
  return { from: Math.max(0, (group - 2) * GROUP), to: (group + 2) * GROUP + 1 };
}

const GROUP = 8;

const styles = StyleSheet.create({
  wheel: { flex: 1, height: ROWS * ITEM, overflow: 'hidden' },
  band: {
    position: 'absolute',
    top: MIDDLE,
    width: '100%',
    height: ITEM,
    backgroundColor: colors.lightGray,
  },
  item: {
    position: 'absolute',
    width: '100%',
    height: ITEM,
    justifyContent: 'center',
    paddingHorizontal: space.xs,
  },
  label: { textAlign: 'center' },
  veil: {
    position: 'absolute',
    width: '100%',
    height: MIDDLE,
    backgroundColor: colors.white,
    opacity: 0.6,
    pointerEvents: 'none',
  },
  above: { top: 0 },
  below: { bottom: 0 },
});

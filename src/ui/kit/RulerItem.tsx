import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { colors as colorsV2 } from '../colorsV2';
import { hitSlop } from '../styleGuide';
import { fonts, row, space } from '../theme';
import { AnimatedText } from './AnimatedText';
import { Pressable } from './Pressable';

interface RulerItemProps {
  /** Which of the `slots` items drawn at a time this one is. */
  slot: number;
  slots: number;
  position: SharedValue<number>;
  min: number;
  last: number;
  width: number;
  decimal: boolean;
  disabled: boolean;
  onPress: (position: number) => void;
}

/** Ticks between one long tick and the next. */
const WHOLE = ['short', 'short', 'short', 'short'] as const;
const TENTHS = [...WHOLE, 'long', ...WHOLE] as const;

/**
 * One number of the ruler with the ticks up to the next. An item that leaves the view comes back at
 * the other end as another number, so a ruler of any length costs the same and never runs empty.
 */
export function RulerItem({
  slot,
  slots,
  position,
  min,
  last,
  width,
  decimal,
  disabled,
  onPress,
}: RulerItemProps) {
  const index = useDerivedValue(() => slot + slots * Math.round((position.get() - slot) / slots));
  const text = useDerivedValue(() => String(min + index.get()));

  const place = useAnimatedStyle(() => ({
    opacity: index.get() >= 0 && index.get() <= last ? 1 : 0,
    transform: [{ translateX: (index.get() - position.get()) * width }],
  }));
  const beyondLast = useAnimatedStyle(() => ({ opacity: index.get() < last ? 1 : 0 }));
  const label = useAnimatedStyle(() => {
    const chosen = !disabled && index.get() === position.get();
    return {
      color: chosen ? colorsV2.orange : disabled ? colorsV2.black_20 : colorsV2.black_80,
      fontFamily: chosen ? fonts.corviaSansBold : fonts.corviaSans,
    };
  });

  const color = { backgroundColor: disabled ? colorsV2.black_20 : colorsV2.black_40 };
  return (
    <Animated.View style={[styles.item, { width }, place]}>
      <View style={[styles.long, color]} />
      <Animated.View style={[styles.ticks, beyondLast]}>
        {(decimal ? TENTHS : WHOLE).map((tick, place) => (
          <View key={String(place)} style={[styles[tick], color]} />
        ))}
      </Animated.View>
      <Pressable
        accessible={false}
        disabled={disabled}
        tabIndex={-1}
        hitSlop={hitSlop}
        onPress={() => onPress(index.get())}
        style={styles.label}
      >
        <AnimatedText maxFontSizeMultiplier={1} text={text} style={[styles.number, label]} />
      </Pressable>
    </Animated.View>
  );
}

const LABEL = 40;

const styles = StyleSheet.create({
  /* Its left edge is the middle of the ruler, where the marker stands. */
  item: { position: 'absolute', top: 40, left: '50%', ...row },
  long: { width: 2, height: 35, marginLeft: -1, borderRadius: 2 },
  short: { width: 2, height: 20, borderRadius: 2 },
  ticks: {
    flex: 1,
    ...row,
    justifyContent: 'space-evenly',
  },
  label: { position: 'absolute', top: 35, left: -LABEL / 2, width: LABEL, paddingTop: space.xl },
  number: { width: '100%', padding: 0, fontSize: 14, textAlign: 'center' },
});

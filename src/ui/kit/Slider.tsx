import { type ReactNode, useEffect, useRef } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useDerivedValue, withTiming } from 'react-native-reanimated';
import { colors as colorsV2 } from '../colorsV2';
import { svgIcons } from '../icons/svgIcons';
import { Text } from '../Text';
import { fonts, space } from '../theme';
import { AnimatedText } from './AnimatedText';
import { adjustable } from './adjustable';
import { RulerItem } from './RulerItem';
import { useSnap } from './useSnap';

export interface SliderProps {
  min: number;
  max: number;
  /** Tenths instead of whole numbers. */
  decimal?: boolean;
  /** The caller keeps the value and hands back what it hears. */
  value?: number;
  /** Where it starts while there is no value. */
  initialValue?: number;
  /** Hears the starting value too. */
  onChangeValue: (value: number) => void;
  /** The unit, such as "cm". */
  measure?: string;
  viewStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  additionalComponent?: ReactNode;
  /** What is measured, for screen readers. */
  accessibilityLabel?: string;
}

/** The ruler draws as many items as can be in view and moves those that leave it to the other end. */
const DRAWN_ITEMS = [0, 1, 2, 3, 4, 5, 6, 7];

/** A ruler that turns under a fixed mark. */
export function Slider({
  min,
  max,
  decimal = false,
  value,
  initialValue,
  onChangeValue,
  measure,
  viewStyle,
  disabled = false,
  additionalComponent,
  accessibilityLabel,
}: SliderProps) {
  const { width } = useWindowDimensions();
  const itemWidth = width / (decimal ? 3 : 5);
  const isStartValid = initialValue !== undefined && initialValue >= min && initialValue <= max;
  const start = isStartValid ? initialValue : min;
  const chosen = useRef<number>(undefined);

  const { position, gesture, moveTo } = useSnap({
    axis: 'x',
    itemSize: itemWidth,
    last: max - min,
    start: (value ?? start) - min,
    parts: decimal ? 10 : 1,
    enabled: !disabled,
    onChoose(place) {
      const next = toTenths(min + place);
      if (next === chosen.current) return;
      chosen.current = next;
      onChangeValue(next);
    },
  });

  const isEmpty = value === undefined;
  useEffect(() => {
    if (isEmpty) onChangeValue(start);
  }, [isEmpty, start, onChangeValue]);

  useEffect(() => {
    if (value === undefined || value === chosen.current) return;
    chosen.current = value;
    position.set(decimal ? withTiming(value - min) : value - min);
  });

  const text = useDerivedValue(() => {
    const shown = min + position.get();
    return decimal ? shown.toFixed(1).replace('.', ',') : String(Math.round(shown));
  });

  /** From the chosen value, for the ruler may still be turning to it. */
  const step = (steps: number) => moveTo((value ?? start) - min + (decimal ? steps / 10 : steps));

  return (
    <View style={viewStyle}>
      {/* On Android the number is a field, which would keep a finger from scrolling the page. */}
      <View pointerEvents="none">
        <AnimatedText
          maxFontSizeMultiplier={1}
          text={text}
          style={[styles.value, disabled && styles.disabledValue]}
        />
      </View>
      <Text
        color={colorsV2.black_20}
        look="heading"
        style={[styles.measure, !additionalComponent && styles.measureAlone]}
      >
        {measure}
      </Text>
      {additionalComponent}
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <View
          {...adjustable({
            label: accessibilityLabel,
            text: spoken(value ?? start, measure, decimal),
            disabled,
            leap: decimal ? 1 : 10,
            onStep: step,
          })}
          style={styles.ruler}
        >
          {DRAWN_ITEMS.map((slot) => (
            <RulerItem
              key={slot}
              slot={slot}
              slots={DRAWN_ITEMS.length}
              position={position}
              min={min}
              last={max - min}
              width={itemWidth}
              decimal={decimal}
              disabled={disabled}
              onPress={moveTo}
            />
          ))}
          <View style={styles.marker}>
            <View style={styles.markerLine} />
            <svgIcons.IconUpOrange width={14} height={14} style={styles.markerTip} />
          </View>
        </View>
      </GestureDetector>
    </View>
  );
}

function toTenths(value: number): number {
  return Math.round(value * 10) / 10;
}

/** A device may measure finer than the ruler shows. */
function spoken(value: number, measure = '', decimal: boolean): string {
  const shown = decimal ? toTenths(value) : Math.round(value);
  return `${String(shown).replace('.', ',')} ${measure}`.trim();
}

const styles = StyleSheet.create({
  value: {
    // The font leaves room above and below the digits that is not needed here.
    marginTop: -5,
    marginBottom: 5,
    padding: 0,
    textAlign: 'center',
    fontFamily: fonts.corviaSansBold,
    fontSize: 50,
    color: colorsV2.black_80,
  },
  disabledValue: { color: colorsV2.black_40 },
  measure: { marginTop: -5, textAlign: 'center' },
  measureAlone: { marginBottom: space.xl },
  ruler: { height: 135, paddingTop: 40, alignItems: 'center', overflow: 'hidden' },
  marker: { position: 'absolute', top: 5, alignItems: 'center', pointerEvents: 'none' },
  markerLine: { width: 4, height: 75, borderRadius: 2, backgroundColor: colorsV2.orange },
  markerTip: { marginTop: space.xs },
});

import { useEffect, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import { colors, space } from '../theme';
import { Shield } from './Shield';
import { Touchable } from './Touchable';
import { slopAround } from './touchSize';

export interface HorizontalSelectProps<Value> {
  options: readonly { label: string; value: Value }[];
  value?: Value;
  onChange: (value: Value) => void;
  /** What is chosen, for screen readers. */
  accessibilityLabel: string;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** How far the row scrolls until an option stands where the first one does at rest. */
function offsetOf<Value>(value: Value | undefined, places: Map<Value, number>) {
  const place = places.get(value as Value);
  return place === undefined ? undefined : place - Math.min(...places.values());
}

/** One of several options, in a row that scrolls sideways to the one that is selected. */
export function HorizontalSelect<Value>({
  options,
  value,
  onChange,
  accessibilityLabel,
  style,
  contentContainerStyle,
}: HorizontalSelectProps<Value>) {
  const row = useRef<ScrollView>(null);
  const places = useRef(new Map<Value, number>());
  const [presses, setPresses] = useState(0);

  useEffect(() => {
    const x = offsetOf(value, places.current);
    if (x !== undefined) row.current?.scrollTo({ x, animated: true });
  }, [value]);

  return (
    <ScrollView
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="radiogroup"
      contentContainerStyle={[styles.options, contentContainerStyle]}
      horizontal
      keyboardShouldPersistTaps="always"
      ref={row}
      showsHorizontalScrollIndicator={false}
      style={[styles.row, style]}
    >
      {options.map((option) => {
        const isSelected = option.value === value;
        return (
          <Touchable
            accessibilityRole="radio"
            aria-checked={isSelected}
            hitSlop={slopAround(HEIGHT)}
            key={String(option.value)}
            onLayout={({ nativeEvent: { layout } }) => {
              // Behind another page of a browser nothing has a size or a place.
              if (!layout.width) return;
              places.current.set(option.value, layout.x);
              const x = offsetOf(value, places.current);
              if (isSelected) row.current?.scrollTo({ x, animated: true });
            }}
            onPress={() => {
              setPresses(presses + 1);
              onChange(option.value);
            }}
            style={[styles.option, isSelected && styles.selected]}
          >
            <Text
              color={isSelected ? colors.darkGreen : colors.zelora.grayLight}
              look="detail"
              weight={isSelected ? 'bold' : 'normal'}
            >
              {option.label}
            </Text>
          </Touchable>
        );
      })}
      {/* The row brings another option under the finger. */}
      {presses > 0 && <Shield key={`press ${presses}`} restarts={false} />}
    </ScrollView>
  );
}

const HEIGHT = 36;

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  // The touch areas reach that far above and below the options.
  options: { gap: space.s, paddingVertical: slopAround(HEIGHT) },
  option: {
    justifyContent: 'center',
    minHeight: HEIGHT,
    paddingHorizontal: space.m,
    borderRadius: HEIGHT / 2,
    backgroundColor: colors.lightGray,
  },
  selected: { backgroundColor: colors.lightGreen },
});

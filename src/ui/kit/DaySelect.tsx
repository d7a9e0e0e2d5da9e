import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { type Dia, formatDate, instantOf, textToLowerFormatter, toDia } from '@/core/format';
import { Text } from '../Text';
import { colors, space } from '../theme';
import { Touchable } from './Touchable';

interface DaySelectProps {
  value: Dia;
  onChange: (day: Dia) => void;
}

function daysOfMonth(dia: Dia) {
  const date = instantOf(dia);
  const [year, month] = [date.getFullYear(), date.getMonth()];
  const length = new Date(year, month + 1, 0).getDate();
  return Array.from({ length }, (_, index) => toDia(new Date(year, month, index + 1)));
}

/** One of the days of a month, in a row that scrolls sideways until it stands in the middle. */
export function DaySelect({ value, onChange }: DaySelectProps) {
  const scroll = useRef<ScrollView>(null);
  const { width } = useWindowDimensions();
  const rowWidth = useRef(0);
  const days = daysOfMonth(value);

  function centre(animated: boolean) {
    const dayWidth = rowWidth.current / days.length;
    const view = width - 2 * space.m;
    scroll.current?.scrollTo({ animated, x: dayWidth * (days.indexOf(value) + 0.5) - view / 2 });
  }

  const follow = useEffectEvent(() => centre(true));
  // biome-ignore lint/correctness/useExhaustiveDependencies: it follows the day
  useEffect(() => {
    if (rowWidth.current) follow();
  }, [value]);

  return (
    <ScrollView
      accessibilityLabel="Dia"
      accessibilityRole="radiogroup"
      contentContainerStyle={styles.days}
      horizontal
      keyboardShouldPersistTaps="always"
      onContentSizeChange={(contentWidth) => {
        rowWidth.current = contentWidth;
        centre(false);
      }}
      ref={scroll}
      showsHorizontalScrollIndicator={false}
    >
      {days.map((day) => (
        <Day day={day} isChosen={day === value} key={day} onPress={() => onChange(day)} />
      ))}
    </ScrollView>
  );
}

interface DayProps {
  day: Dia;
  isChosen: boolean;
  onPress: () => void;
}

function Day({ day, isChosen, onPress }: DayProps) {
  const color = isChosen ? colors.white : undefined;
  return (
    <Touchable
      accessibilityRole="radio"
      activeOpacity={isChosen ? 1 : undefined}
      aria-checked={isChosen}
      onPress={isChosen ? undefined : onPress}
      style={[styles.day, isChosen && styles.chosen]}
    >
      <Text color={color} look="heading" weight="bold">
        {formatDate(day, 'DD')}
      </Text>
      <Text color={color} look="note">
        {textToLowerFormatter(formatDate(day, 'ddd'))}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  days: { gap: 12 },
  day: {
    alignItems: 'center',
    backgroundColor: colors.lightGray8,
    borderRadius: 8,
    minWidth: 48,
    padding: space.s,
  },
  chosen: { backgroundColor: colors.green },
});

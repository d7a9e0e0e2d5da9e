/*
 * Shows a month as a row of days that scrolls sideways. The month is derived from the chosen day,
 * so passing a day of another month swaps the whole row. Pressing a day just reports it; the
 * parent must pass it back as dia for it to show as chosen.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { type Dia, formatDate, instantOf, textToLowerFormatter, toDia } from '@/core/format';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

interface AgendaDaysCarrouselProps {
  dia: Dia;
  onPress: (dia: Dia) => void;
}

function daysOfMonth(dia: Dia) {
  const date = instantOf(dia);
  const [year, month] = [date.getFullYear(), date.getMonth()];
  // Day 0 of the next month is the last of this one: for February 2024, new Date(2024, 2, 0) is
  // the 29th. December works too, as month 12 rolls over into January.
  const length = new Date(year, month + 1, 0).getDate();
  return Array.from({ length }, (_, index) => toDia(new Date(year, month, index + 1)));
}

/** The days of a month, the chosen one in the middle where it first shows. */
export function AgendaDaysCarrousel({ dia, onPress }: AgendaDaysCarrouselProps) {
  const scroll = useRef<ScrollView>(null);
  const { width } = useWindowDimensions();
  const days = daysOfMonth(dia);

  // Runs when the row's width changes, not on each press. With 30 days in a row of 1800, a day
  // takes 60; the 15th has its middle at 60 × 14.5 = 870, and a view of 360 scrolls to 870 − 180 =
  // 690.
  function centre(rowWidth: number) {
    const dayWidth = rowWidth / days.length;
    // Counts on a margin of space.m at both sides of the row.
    const view = width - 2 * space.m;
    scroll.current?.scrollTo({ x: dayWidth * (days.indexOf(dia) + 0.5) - view / 2 });
  }

  return (
    <ScrollView
      contentContainerStyle={styles.days}
      horizontal
      onContentSizeChange={centre}
      ref={scroll}
      showsHorizontalScrollIndicator={false}
    >
      {days.map((day) => (
        <Day day={day} isChosen={day === dia} key={day} onPress={() => onPress(day)} />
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
      accessibilityState={{ selected: isChosen }}
      aria-current={isChosen}
      disabled={isChosen}
      onPress={onPress}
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

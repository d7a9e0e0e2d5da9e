import { StyleSheet, View } from 'react-native';
import { instantOf, parseDateItemSeparator } from '@/core/format';
import { useToday } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import { Text } from '../Text';
import { colors, space } from '../theme';

interface DayHeadingProps {
  date: Maybe<Date | string>;
  /** The row begins a day. */
  showDate?: Maybe<boolean>;
  first: boolean;
}

/** What stands above a row of a list by days: its day, or a rule where the day goes on. */
export function DayHeading({ date, showDate, first }: DayHeadingProps) {
  if (!showDate) return first ? null : <View style={styles.rule} />;
  return (
    <>
      {!first && <View style={styles.band} />}
      <Day date={date} />
    </>
  );
}

/** What was "Hoje" is "Ontem" from midnight on. */
function Day({ date }: Pick<DayHeadingProps, 'date'>) {
  const today = instantOf(useToday());
  return (
    <Text accessibilityRole="header" color={colors.grayLight} look="strong" style={styles.day}>
      {parseDateItemSeparator(date, today)}
    </Text>
  );
}

const styles = StyleSheet.create({
  rule: { backgroundColor: colors.menuBorderGray, height: StyleSheet.hairlineWidth },
  band: { backgroundColor: colors.lightGray, height: space.s, marginHorizontal: -space.m },
  day: { marginTop: space.m },
});

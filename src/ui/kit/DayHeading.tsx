import { StyleSheet, View } from 'react-native';
import { parseDateItemSeparator } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { Text } from '../Text';
import { colors, space } from '../theme';

interface DayHeadingProps {
  date: Maybe<Date | string>;
  /** The row begins a day. */
  showDate?: boolean;
  first: boolean;
}

/** What stands above a row of a list by days: its day, or a rule where the day goes on. */
export function DayHeading({ date, showDate, first }: DayHeadingProps) {
  if (!showDate) return first ? null : <View style={styles.rule} />;
  return (
    <>
      {!first && <View style={styles.band} />}
      <Text accessibilityRole="header" color={colors.grayLight} look="strong" style={styles.day}>
        {parseDateItemSeparator(date)}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  rule: { backgroundColor: colors.menuBorderGray, height: StyleSheet.hairlineWidth },
  band: { backgroundColor: colors.lightGray, height: space.s, marginHorizontal: -space.m },
  day: { marginTop: space.m },
});

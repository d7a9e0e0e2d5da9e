import { StyleSheet } from 'react-native';
import { capitalizeFirstLetterOfWords, formatLongDate } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';

/** Without a heading of their own, undated entries would read as of the day above them. */
const NO_DATE = 'Data não informada';

/** "Seg . 04 Mar 2024" above what is of that day: a statement names every day by its date. */
export const DateHeading = ({ date }: { date: Maybe<string> }) => (
  <Text accessibilityRole="header" look="heading" style={styles.date}>
    {capitalizeFirstLetterOfWords(formatLongDate(date)) || date || NO_DATE}
  </Text>
);

const styles = StyleSheet.create({ date: { marginVertical: space.s } });

import { capitalizeFirstLetterOfWords, formatLongDate, textToLowerFormatter } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { Text } from '../Text';
import { space } from '../theme';

/** Without a heading of their own, undated entries would read as of the day above them. */
const NO_DATE = 'Data não informada';

interface DateHeadingProps {
  /** As "04/03/2024". */
  date: Maybe<string>;
  /** "Mar" in place of "mar". */
  capitals?: boolean;
}

/** "Seg . 04 mar 2024" above what is of that day, for lists that name every day by its date. */
export const DateHeading = ({ date, capitals = false }: DateHeadingProps) => {
  const written = capitals ? capitalizeFirstLetterOfWords : textToLowerFormatter;
  return (
    <Text accessibilityRole="header" look="heading" style={{ marginVertical: space.s }}>
      {written(formatLongDate(date)) || date || NO_DATE}
    </Text>
  );
};

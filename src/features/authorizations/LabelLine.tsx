import type { Maybe } from '@/core/maybe';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

/** A value after its name; nothing without a value. */
export const LabelLine = ({ label, value }: { label: string; value: Maybe<number | string> }) =>
  value ? (
    <Text color={colors.grayLight} look="detail">
      {label}: <Text look="detail">{value}</Text>
    </Text>
  ) : null;

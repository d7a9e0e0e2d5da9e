import type { Maybe } from '@/core/maybe';
import { Text } from '../Text';
import { colors } from '../theme';

/** A value after its name, "Protocolo: 8013"; nothing without a value. */
export const Fact = ({ label, value }: { label: string; value: Maybe<number | string> }) =>
  value ? (
    <Text color={colors.grayLight} look="detail">
      {label}: <Text look="detail">{value}</Text>
    </Text>
  ) : null;

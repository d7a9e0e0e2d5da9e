import type { StyleProp, TextStyle } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { Text } from '../Text';
import { colors } from '../theme';

interface FactProps {
  label: string;
  value: Maybe<number | string>;
  style?: StyleProp<TextStyle>;
}

/** A value after its name, "Protocolo: 8013"; nothing without a value. */
export const Fact = ({ label, value, style }: FactProps) =>
  value ? (
    <Text color={colors.grayLight} look="detail" style={style}>
      {label}: <Text look="detail">{value}</Text>
    </Text>
  ) : null;

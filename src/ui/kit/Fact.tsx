import type { StyleProp, TextStyle } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { Text } from '../Text';
import { colors } from '../theme';
import { InfoItem } from './InfoItem';

interface Named {
  label: string;
  value: Maybe<number | string>;
}

interface Line extends Named {
  look?: undefined;
  style?: StyleProp<TextStyle>;
}

/** The value stands at the other end of a row. */
interface Row extends Named {
  look: 'row' | 'ruled';
  bold?: boolean;
}

/** A value after its name, "Protocolo: 8013"; nothing without a value. */
export function Fact(fact: Line | Row) {
  const { label, value } = fact;
  if (!value && value !== 0) return null;
  if (fact.look)
    return (
      <InfoItem
        bold={fact.bold}
        label={label}
        showBorderBottom={fact.look === 'ruled'}
        small
        value={value}
      />
    );
  return (
    <Text color={colors.grayLight} look="detail" style={fact.style}>
      {label}: <Text look="detail">{value}</Text>
    </Text>
  );
}

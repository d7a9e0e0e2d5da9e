import type { StyleProp, TextStyle } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { TextTransform, TitleStyleGuide } from '../styleGuide';
import { Text } from '../Text';
import { colors } from '../theme';

export interface InfoDestaqueProps {
  label?: string;
  value?: Maybe<string | number>;
  capitalize?: boolean;
  styles?: StyleProp<TextStyle>;
}

export function InfoDestaque({ label, value, capitalize = true, styles }: InfoDestaqueProps) {
  return (
    <Text style={[TitleStyleGuide, styles]}>
      {label ? `${label} ` : null}
      <Text style={[TitleStyleGuide, { color: colors.purpleLight }, capitalize && TextTransform]}>
        {value}
      </Text>
    </Text>
  );
}

import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { CardItensLabelStyleGuide, CardItensTitleStyleGuide } from '@/ui/styleGuide';
import { Text } from './Text';

interface CampoProps {
  value?: Maybe<string | number>;
  label: string;
  style?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** Read one by one, each value would seem to belong to the next caption. */
export const readTogether = (label: string, value: Maybe<string | number>) =>
  ({
    accessible: true,
    'aria-label': [label, value].filter(Boolean).join(': '),
    role: 'group',
  }) as const;

/** A value over its caption, as cards have them. */
export const CardField = ({
  value,
  label,
  style,
  valueStyle = CardItensTitleStyleGuide,
  labelStyle = CardItensLabelStyleGuide,
}: CampoProps) => (
  <View {...readTogether(label, value)} style={[styles.field, style]}>
    <Text style={valueStyle}>{value}</Text>
    <Text numberOfLines={1} style={labelStyle}>
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({ field: { flexShrink: 1 } });

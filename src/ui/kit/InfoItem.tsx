import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { Icon } from '../icons/Icon';
import { DetailsTitleStyleGuide, TextTransform } from '../styleGuide';
import { Text } from '../Text';
import { colors, fonts, row, space } from '../theme';
import { PressArea } from './PressArea';

export interface InfoItemProps {
  label?: string;
  value?: Maybe<string | number>;
  right?: ReactNode;
  editable?: boolean;
  /** Called only while `editable`. */
  onPress?: () => void;
  error?: boolean;
  capitalizeValue?: boolean;
  small?: boolean;
  padding?: boolean;
  bold?: boolean;
  showBorderTop?: boolean;
  showBorderBottom?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function InfoItem({
  label,
  value,
  right,
  editable = false,
  onPress,
  error,
  capitalizeValue = false,
  small,
  padding = true,
  bold,
  showBorderTop = false,
  showBorderBottom = true,
  style,
}: InfoItemProps) {
  return (
    <View style={[showBorderTop && styles.borderTop, showBorderBottom && styles.borderBottom]}>
      <PressArea
        accessibilityHint="Editar"
        onPress={onPress}
        disabled={!editable}
        style={[styles.row, small && styles.small, !padding && styles.noPadding, style]}
      >
        <Text style={[styles.label, error && styles.error, bold && styles.bold]}>{label}</Text>
        <View style={styles.value}>
          <Text style={[styles.valueText, capitalizeValue && TextTransform, bold && styles.bold]}>
            {value}
          </Text>
          {right ??
            (editable && (
              <Icon
                name="pen"
                size={12}
                color={error ? colors.lightRed : colors.mediumGray}
                style={styles.pen}
              />
            ))}
        </View>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  borderTop: { borderTopWidth: 1, borderTopColor: colors.lightGray },
  borderBottom: { borderBottomWidth: 1, borderBottomColor: colors.lightGray },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingVertical: 14,
  },
  small: { paddingVertical: space.s },
  noPadding: { paddingVertical: 0 },
  label: { ...DetailsTitleStyleGuide, marginRight: space.m, marginTop: space.xxs },
  error: { color: colors.lightRed },
  value: { ...row, flexShrink: 1 },
  valueText: { fontSize: 14, color: colors.black, marginTop: space.xxs, flexShrink: 1 },
  bold: { fontFamily: fonts.corviaSansBold },
  pen: { marginLeft: space.xs, marginRight: space.s },
});

import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';

interface AlertRowProps {
  text: string;
  /** Stands before the text. */
  mark?: ReactNode;
  /** Of several rows, all but the first begin with a thin line. */
  isFirst?: boolean;
  onPress: () => void;
}

export const AlertRow = ({ text, mark, isFirst = true, onPress }: AlertRowProps) => (
  <Touchable onPress={onPress} style={[styles.row, !isFirst && styles.line]}>
    {mark}
    <Text look="detail" numberOfLines={2} style={flex}>
      {text}
    </Text>
    <Icon color={colors.green} name="thin-arrow-right" size={14} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { ...row, gap: space.s, minHeight: 44, paddingVertical: space.s, width: '100%' },
  line: { borderColor: colors.menuBorderGray, borderTopWidth: 1 },
});

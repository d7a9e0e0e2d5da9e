import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { PressArea } from '@/ui/kit/PressArea';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';

export interface Editable {
  /** The member has vouched for it: it can't be changed. */
  confirm: boolean;
  onEdit?: () => void;
}

interface SummaryBlockProps extends Editable {
  title: string;
  isLast?: boolean;
  children: ReactNode;
}

/** One part of the summary of a request. */
export function SummaryBlock({ title, confirm, onEdit, isLast, children }: SummaryBlockProps) {
  return (
    <PressArea
      accessibilityHint="Altera estes dados"
      onPress={confirm ? undefined : onEdit}
      style={[styles.block, !isLast && styles.ruled]}
    >
      <View style={[styles.texts, confirm && styles.dimmed]}>
        <Text look="strong">{title}</Text>
        {children}
      </View>
      <View style={styles.icon}>
        {confirm && <Icon color={colors.limeGreen} name="check-circle" size={20} />}
        {!confirm && onEdit && <Icon color={colors.green} name="thin-arrow-right" size={16} />}
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  block: { ...row, gap: space.m, paddingVertical: space.m },
  ruled: { borderBottomColor: colors.lightGray2, borderBottomWidth: 1 },
  texts: { flex: 1, gap: space.xs },
  dimmed: { opacity: 0.4 },
  // As wide with either icon, so that ticking the box moves no text.
  icon: { alignItems: 'center', width: 20 },
});

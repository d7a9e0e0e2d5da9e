import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, row, space } from '../theme';
import { PressArea } from './PressArea';
import { Shadow } from './Shadow';

export interface ListItemProps {
  children?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A row that opens nothing, or has another mark at its end. `CardItem` is for all others. */
export function ListItem({ children, onPress, disabled, style }: ListItemProps) {
  return (
    <Shadow style={[styles.frame, style]}>
      <PressArea onPress={onPress} disabled={disabled} style={styles.row}>
        {children}
      </PressArea>
    </Shadow>
  );
}

const styles = StyleSheet.create({
  frame: {
    backgroundColor: colors.white,
    padding: 7,
    marginBottom: space.m,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 4,
  },
  row: {
    ...row,
    backgroundColor: colors.darkWhite,
    borderRadius: 4,
    paddingVertical: 10,
    paddingHorizontal: space.s,
  },
});

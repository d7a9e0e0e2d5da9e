import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../icons/Icon';
import { MenuTextStyleGuide } from '../styleGuide';
import { Text } from '../Text';
import { colors, space } from '../theme';
import { Touchable } from './Touchable';

export interface MenuItemProps {
  /** "default" is a row with a label and a chevron; any other type shows `view`. */
  type: 'default' | 'custom';
  label?: string;
  onPress?: () => void;
  line?: boolean;
  view?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function MenuItem({ type, label, onPress, line = true, view, style }: MenuItemProps) {
  return (
    <View style={[styles.block, style]}>
      {type === 'default' ? (
        <Touchable activeOpacity={0.5} onPress={onPress} style={styles.row}>
          <Text style={MenuTextStyleGuide}>{label}</Text>
          <Icon name="chevron-right" size={14} color={colors.darkGray} />
        </Touchable>
      ) : (
        view
      )}
      {line && <View style={styles.line} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: colors.white },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    minHeight: 50,
    paddingHorizontal: space.m,
  },
  line: { height: 1, backgroundColor: colors.lightGray },
});

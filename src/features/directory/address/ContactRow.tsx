import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/ui/icons/Icon';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';

interface ContactRowProps {
  label: string;
  action: string;
  icon?: IconName;
  onPress: () => void;
  noSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One way to reach a place, and the button that takes it. */
export function ContactRow({ label, action, icon, onPress, noSeparator, style }: ContactRowProps) {
  return (
    <View style={[styles.row, !noSeparator && styles.separated, style]}>
      <Text style={flex}>{label}</Text>
      <Button
        accessibilityLabel={`${action}: ${label}`}
        icons={icon && { leftIcon: { name: icon, size: 16, color: colors.cardGreen } }}
        label={action}
        onPress={onPress}
        style={icon && styles.even}
        type="lightGreenSmall"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...row, gap: space.s, paddingVertical: space.s },
  separated: { borderBottomWidth: 1, borderColor: colors.lightGray2 },
  /** As wide as the longest action, so that the buttons form a column. */
  even: { minWidth: 134 },
});

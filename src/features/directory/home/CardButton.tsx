import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, shadow, space } from '@/ui/theme';

interface CardButtonProps {
  label: string;
  icon?: IconName;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const CardButton = ({ label, icon, onPress, style }: CardButtonProps) => (
  <Touchable accessibilityLabel={label} onPress={onPress} style={[styles.card, style]}>
    {icon && <Icon color={colors.purple} name={icon} size={24} />}
    <Text color={colors.darkPurple} look="strong" style={flex}>
      {label}
    </Text>
    <Icon color={colors.purple} name="chevron-right" />
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    ...row,
    ...shadow,
    gap: space.m,
    padding: space.m,
    borderWidth: 1,
    borderColor: colors.lightGray2,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
});

import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Text, type TextProps } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';

interface IconLineProps extends TextProps {
  icon: IconName;
  text: string;
}

export const IconLine = ({
  icon,
  color = colors.darkGray,
  text,
  style,
  ...rest
}: IconLineProps) => (
  <View style={styles.line}>
    <Icon color={color} name={icon} size={16} />
    <Text color={color} look="detail" style={[styles.text, style]} {...rest}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({ line: { ...row, gap: space.s }, text: { flexShrink: 1 } });

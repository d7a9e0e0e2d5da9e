import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '../icons/Icon';
import { SmallTextStyleGuide } from '../styleGuide';
import { Text } from '../Text';
import { colors, space } from '../theme';
import { iconLabel } from './iconLabels';
import { Touchable } from './Touchable';
import { slopAround } from './touchSize';

export interface CircleButtonProps {
  icon: IconName;
  size?: number;
  color?: string;
  backgroundColor?: string;
  borderColor?: string;
  solid?: boolean;
  label?: string;
  accessibilityLabel?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function CircleButton({
  icon,
  size = 40,
  color = colors.green,
  backgroundColor = colors.darkWhite,
  borderColor,
  solid,
  label,
  accessibilityLabel = label || iconLabel(icon),
  onPress,
  style,
}: CircleButtonProps) {
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      hitSlop={slopAround(size)}
      onPress={onPress}
      style={[styles.button, style]}
    >
      <View
        style={[
          styles.disc,
          { width: size, height: size, borderRadius: size / 2, backgroundColor },
          borderColor ? { borderWidth: 1, borderColor } : null,
        ]}
      >
        <Icon name={icon} size={size / 2} color={color} solid={solid} />
      </View>
      {label ? <Text style={styles.label}>{label}</Text> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', alignSelf: 'center' },
  disc: { alignItems: 'center', justifyContent: 'center' },
  label: { ...SmallTextStyleGuide, marginTop: space.s },
});

import type { StyleProp, TextStyle } from 'react-native';
import { Icon, type IconName } from '../icons/Icon';
import { colors } from '../theme';
import { iconLabel } from './iconLabels';
import { Touchable } from './Touchable';

export interface HeaderButtonIconProps {
  name: IconName;
  onPress?: () => void;
  disabled?: boolean;
  color?: string;
  style?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
}

export function HeaderButtonIcon({
  name,
  onPress,
  disabled,
  color = colors.black,
  style,
  accessibilityLabel = iconLabel(name),
}: HeaderButtonIconProps) {
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      hitSlop={15}
      onPress={onPress}
    >
      <Icon color={color} name={name === 'close' ? 'thin-close' : name} size={20} style={style} />
    </Touchable>
  );
}

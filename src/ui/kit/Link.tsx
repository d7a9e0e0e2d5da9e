import { type StyleProp, TouchableHighlight, type ViewStyle } from 'react-native';
import { ButtonsTextStyleGuide } from '../styleGuide';
import { Text } from '../Text';
import { colors, fonts } from '../theme';

export interface LinkProps {
  label?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  config?: {
    color?: string;
    size?: number;
    fontFamily?: string;
    backgroundColor?: string;
    onClickBackgroundColor?: string;
  };
}

/** A text to press. */
export function Link({ label, onPress, style, config = {} }: LinkProps) {
  const {
    color = colors.limeGreen,
    size = ButtonsTextStyleGuide.fontSize,
    fontFamily = fonts.corviaSans,
    backgroundColor = colors.white,
    onClickBackgroundColor = colors.white,
  } = config;

  return (
    <TouchableHighlight
      accessibilityRole="link"
      activeOpacity={0.4}
      hitSlop={12}
      onPress={onPress}
      style={[{ backgroundColor }, style]}
      underlayColor={onClickBackgroundColor}
    >
      <Text color={color} size={size} style={{ fontFamily }}>
        {label}
      </Text>
    </TouchableHighlight>
  );
}

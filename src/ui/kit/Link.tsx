import { type StyleProp, type TextStyle, TouchableHighlight, type ViewStyle } from 'react-native';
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
    /** Of a text that needs several lines. */
    textAlign?: TextStyle['textAlign'];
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
    textAlign,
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
      <Text color={color} size={size} style={{ fontFamily, textAlign }}>
        {label}
      </Text>
    </TouchableHighlight>
  );
}

import {
  type StyleProp,
  type TextStyle,
  TouchableHighlight,
  View,
  type ViewStyle,
} from 'react-native';
import { ButtonsTextStyleGuide } from '../styleGuide';
import { Text } from '../Text';
import { colors, fonts } from '../theme';
import { Slop } from './Slop';

export interface LinkProps {
  label?: string;
  onPress?: () => void;
  /** Whether what it unfolds is in view. */
  isExpanded?: boolean;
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

const SLOP = { top: 14, bottom: 14, left: 12, right: 12 };

/** A text to press. */
export function Link({ label, onPress, isExpanded, style, config = {} }: LinkProps) {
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
      // Phones read this one here, browsers the other.
      accessibilityState={{ expanded: isExpanded }}
      activeOpacity={0.4}
      aria-expanded={isExpanded}
      hitSlop={SLOP}
      onPress={onPress}
      style={[{ backgroundColor }, style]}
      underlayColor={onClickBackgroundColor}
    >
      <View>
        <Text color={color} size={size} style={{ fontFamily, textAlign }}>
          {label}
        </Text>
        <Slop hitSlop={SLOP} />
      </View>
    </TouchableHighlight>
  );
}

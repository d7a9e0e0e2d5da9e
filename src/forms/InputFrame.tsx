import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SmallTextStyleGuide } from '@/ui/styleGuide';
import { colors, row } from '@/ui/theme';
import { Label } from './Label';

export interface InputFrameProps {
  /** Caption above the box. */
  label?: string;
  labelHighlight?: boolean;
  isNamed?: boolean;
  disabled?: boolean;
  /** Frames the box in red. A text is also read out with the field. */
  error?: string | boolean;
  /** The look of a focused field. */
  focus?: boolean;
  /** Lines of a multi-line field. */
  lines?: number;
  /** Elements before and after the text. */
  left?: ReactNode;
  right?: ReactNode;
  customStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** The box without its caption. */
  boxRef?: Ref<View>;
}

/** Caption and box that all fields share. */
export function InputFrame({
  label,
  labelHighlight,
  isNamed,
  disabled,
  error,
  focus: isFocused,
  lines,
  left,
  right,
  customStyle,
  style,
  containerStyle,
  boxRef,
  children,
}: InputFrameProps & { children: ReactNode }) {
  return (
    <View style={containerStyle}>
      <Label disabled={disabled} highlight={labelHighlight} isNamed={isNamed} label={label} />
      <View
        ref={boxRef}
        style={[
          textInputStyle,
          customStyle,
          isFocused && focus,
          Boolean(error) && errorStyle,
          lines !== undefined && [styles.multiline, { height: 24 + 16 * lines }],
          style,
        ]}
      >
        {left}
        {children}
        {right}
      </View>
    </View>
  );
}

const BORDER = 1;
const THICK_BORDER = 1.5;
const SPACE = 15;

/**
 * The thicker border takes its room from the inner space, so that the text stands still. The height
 * does change: on a new screen Android's password managers offer nothing until then.
 */
const thickBorder = (borderColor: string): ViewStyle => ({
  borderColor,
  borderWidth: THICK_BORDER,
  paddingHorizontal: SPACE - (THICK_BORDER - BORDER),
});

// For look-alikes

export const textInputStyle: ViewStyle = {
  ...row,
  width: '100%',
  height: 42,
  borderRadius: 8,
  borderWidth: BORDER,
  borderColor: `${colors.gray}75`,
  paddingHorizontal: SPACE,
};

export const inputStyle = {
  ...SmallTextStyleGuide,
  color: colors.darkGray,
  height: '100%',
  padding: 0,
} as const;

export const focus = thickBorder(colors.green);
export const errorStyle = thickBorder(colors.red);
export const inputDisabled = { color: '#00000050' };

const styles = StyleSheet.create({
  multiline: { alignItems: 'flex-start', paddingVertical: 10 },
});

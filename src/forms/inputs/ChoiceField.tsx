import { use } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/kit/Touchable';
import { hitSlop } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { InputFrame, type InputFrameProps, inputStyle, textInputStyle } from '../InputFrame';
import { ControlRef, useErrorProps } from '../useErrorProps';

interface ChoiceFieldProps extends Omit<InputFrameProps, 'lines' | 'left'> {
  /** The choice in words; empty while there is none. */
  text: string;
  placeholder?: string;
  /** Names it to screen readers where it has no caption. */
  accessibilityLabel?: string;
  onPress: () => void;
}

/** Looks like a text field and opens something to choose from, caption and all. */
export function ChoiceField({
  text,
  placeholder = 'Selecione',
  accessibilityLabel,
  onPress,
  disabled,
  error,
  style,
  ...frame
}: ChoiceFieldProps) {
  const errorProps = useErrorProps(error);
  const shown = text || placeholder;
  return (
    <Touchable
      {...errorProps}
      accessibilityLabel={accessibilityLabel && `${accessibilityLabel} ${shown}`}
      activeOpacity={1}
      aria-disabled={disabled}
      aria-expanded={Boolean(frame.focus)}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={onPress}
      ref={use(ControlRef)}
    >
      <InputFrame disabled={disabled} error={error} style={[styles.box, style]} {...frame}>
        <Text numberOfLines={2} style={[styles.text, !text && styles.placeholder]}>
          {shown}
        </Text>
      </InputFrame>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Grows where a long choice needs two lines.
  box: { height: 'auto', minHeight: textInputStyle.height, paddingVertical: space.xs },
  text: { ...inputStyle, height: undefined, flex: 1 },
  placeholder: { color: colors.grayLight },
});

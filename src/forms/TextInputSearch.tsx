import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appEvents } from '@/platform/appEvents';
import { CircleButton } from '@/ui/kit/CircleButton';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { colors, flex, row, space } from '@/ui/theme';
import { TextInput, type TextInputProps } from './TextInput';

export interface TextInputSearchProps {
  /** Stands in the empty box. */
  label?: string;
  /** The text to begin with; a later one replaces nothing that was typed. */
  value?: string;
  onChange?: (text: string) => void;
  /** The search button or the keyboard's own was pressed. */
  onPress?: (text: string) => void;
  inputProps?: Omit<TextInputProps, 'value' | 'onChange'>;
  style?: StyleProp<ViewStyle>;
}

/** A text box with a search button: typing alone starts no search. */
export function TextInputSearch({
  label,
  value = '',
  onChange,
  onPress,
  inputProps,
  style,
}: TextInputSearchProps) {
  const [text, setText] = useState(value);
  function search() {
    // It would lie over what is found.
    appEvents.hideKeyboard();
    onPress?.(text);
  }

  return (
    <View style={[styles.row, style]}>
      <View style={flex}>
        <TextInput
          accessibilityLabel={inputProps?.placeholder ?? label}
          onSubmitEditing={search}
          placeholder={label}
          placeholderTextColor={colors.grayLight}
          returnKeyType="search"
          {...inputProps}
          onChange={(typed) => {
            setText(String(typed));
            onChange?.(String(typed));
          }}
          value={text}
        />
      </View>
      <CircleButton
        backgroundColor={colors.lightGreen}
        icon="search"
        onPress={search}
        size={TOUCH_SIZE}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { ...row, gap: space.s } });

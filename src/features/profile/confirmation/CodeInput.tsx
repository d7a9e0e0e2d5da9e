import { useRef, useState } from 'react';
import { Pressable, StyleSheet, TextInput, useWindowDimensions, View } from 'react-native';
import { MASKS } from '@/core/config';
import { masked } from '@/forms/textFormats';
import { useTypedOver } from '@/forms/typedOver';
import { appEvents } from '@/platform/appEvents';
import { device } from '@/platform/device';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

export const CODE_LENGTH = MASKS.CODIGO_ACESSO.length;
const { read, isOver } = masked(MASKS.CODIGO_ACESSO);

interface CodeInputProps {
  value: string;
  onChange: (code: string) => void;
  hasError: boolean;
  /** The code is being checked: nothing can be typed. */
  isLocked: boolean;
}

/** A code in six cells. They show what is typed into one text field, which lies behind them. */
export function CodeInput({ value, onChange, hasError, isLocked }: CodeInputProps) {
  const { width } = useWindowDimensions();
  const [isFocused, setFocused] = useState(false);
  const input = useRef<TextInput>(null);
  const size = width / 9;
  const over = useTypedOver({ text: value, isOver });

  const write = (text: string) => {
    const meant = over.meant(text);
    over.note(text);
    if (meant === undefined) return;
    const code = String(read(meant));
    if (code.length === CODE_LENGTH) input.current?.blur();
    onChange(code);
  };
  const typeFrom = (position: number) => {
    over.tap();
    if (position < value.length) onChange(value.slice(0, position));
    appEvents.showKeyboard(input.current);
  };

  return (
    <View collapsable={false} style={[styles.cells, isLocked && styles.locked]}>
      <TextInput
        accessibilityLabel="Código de validação"
        autoCapitalize="characters"
        autoComplete="one-time-code"
        autoCorrect={false}
        caretHidden
        editable={!isLocked}
        keyboardType="ascii-capable"
        onBlur={() => setFocused(false)}
        onChangeText={write}
        onFocus={() => {
          over.tap();
          setFocused(true);
        }}
        ref={input}
        style={styles.input}
        value={value}
      />
      {Array.from({ length: CODE_LENGTH }, (_, position) => {
        const isNext = isFocused && position === Math.min(value.length, CODE_LENGTH - 1);
        return (
          <Pressable
            accessible={false}
            aria-hidden
            disabled={isLocked}
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its position
            key={position}
            onPress={() => typeFrom(position)}
            // An iPhone offers to paste at a long press on the field itself.
            pointerEvents={device.os === 'ios' && !value[position] ? 'none' : 'auto'}
            style={[
              styles.cell,
              { height: size, width: size },
              isNext && styles.next,
              hasError && styles.wrong,
            ]}
            tabIndex={-1}
          >
            <Text maxFontSizeMultiplier={1.2} size={20}>
              {value[position]}
            </Text>
            {isNext && !value[position] && <View style={styles.cursor} />}
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', gap: space.s, justifyContent: 'center' },
  locked: { opacity: 0.5 },
  // Phones hide from screen readers what is wholly transparent.
  input: { ...StyleSheet.absoluteFill, color: colors.transparent, opacity: 0.02, outlineWidth: 0 },
  cell: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderColor: colors.lightGray6,
    borderRadius: 8,
    borderWidth: 1,
    justifyContent: 'center',
  },
  next: { borderColor: colors.green, borderWidth: 1.5 },
  wrong: { borderColor: colors.red, borderWidth: 1.5 },
  cursor: { backgroundColor: colors.green, height: 22, position: 'absolute', width: 1.5 },
});

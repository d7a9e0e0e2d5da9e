/*
 * Edits a list of texts with an input on top and a removable row for each finished text. The
 * parent holds the whole list, the unfinished text as its last entry; local state only remembers
 * what was typed last. Comparing the two tells whether that entry still belongs in the input or is
 * already a row. Adding therefore changes no value, it only lets go of the last entry.
 */
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { InputFrame, inputStyle } from '../InputFrame';
import { TextInput } from '../TextInput';
import { ControlRef } from '../useErrorProps';

export interface InputArrayProps {
  /**
   * An empty text or undefined is an empty list.
   */
  value?: readonly string[] | '';
  /**
   * Hears the whole list at each change of the input, unfinished text included.
   */
  onChange?(texts: string[]): void;
  label?: string;
  error?: string | boolean;
}

/**
 * A list of texts that grows with what is typed. That belongs to it from the first letter: who saves
 * without having pressed the button loses nothing.
 */
export function InputArray({ value, onChange, label, error }: InputArrayProps) {
  // What was typed last; empty once it has been added.
  const [written, setWritten] = useState('');
  const all = value || [];
  // With `['a', 'b']` and 'b' written, the input shows 'b' and the only row is 'a'. After `add`
  // both are rows and the input is empty. The same happens when the parent passes a list with
  // another last entry.
  const typed = all.at(-1) === written ? written : '';
  const texts = typed ? all.slice(0, -1) : all;
  const add = () => setWritten('');

  // Builds on the rows alone, so each letter replaces the unfinished entry: from `['a', 'b']`,
  // typing 'bc' gives `['a', 'bc']`. Clearing the input removes the entry instead of leaving an
  // empty text in the list.
  function write(text: string) {
    setWritten(text);
    onChange?.(text ? [...texts, text] : [...texts]);
  }

  // Rows leave out at most the last entry, so a row's position is also its index in `all`.
  // Removing filters `all`, which keeps the text still being typed. Submitting with "submit"
  // leaves the focus in the input for the next text.
  return (
    <View style={styles.list}>
      <TextInput
        error={error}
        label={label}
        onChange={(text) => write(String(text))}
        onSubmitEditing={add}
        ref={use(ControlRef)}
        right={
          <RoundButton
            color={colors.green}
            disabled={!typed}
            icon="plus"
            label="Adicionar"
            onPress={add}
          />
        }
        submitBehavior="submit"
        value={typed}
      />
      {texts.map((text, position) => (
        <InputFrame
          // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat
          key={position}
          right={
            <RoundButton
              color={colors.red}
              icon="close"
              label={`Remover ${text}`}
              onPress={() => onChange?.(all.filter((_, index) => index !== position))}
            />
          }
        >
          <Text numberOfLines={1} style={styles.text}>
            {text}
          </Text>
        </InputFrame>
      ))}
    </View>
  );
}

interface RoundButtonProps {
  icon: 'plus' | 'close';
  color: string;
  /**
   * Spoken by screen readers, as the button shows only an icon.
   */
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

function RoundButton({ icon, color, label, disabled = false, onPress }: RoundButtonProps) {
  // The slop of 12 on each side makes 48 to touch out of a button of 24.
  return (
    <Touchable
      accessibilityLabel={label}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={12}
      onPress={onPress}
      style={[styles.button, { backgroundColor: color }, disabled && styles.disabled]}
    >
      <Icon color={colors.white} name={icon} size={12} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.s },
  text: { ...inputStyle, height: undefined, flex: 1 },
  button: {
    width: 24,
    height: 24,
    marginLeft: space.s,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
  disabled: { opacity: 0.4 },
});

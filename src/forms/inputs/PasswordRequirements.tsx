/*
 * Shows a password input and below it a list of requirements, each marked as met or lacking.
 * Everything follows from `value` on each render, with no state of its own, so the parent must
 * hand back what is typed for the marks to change. The props are spread after the type, so a
 * caller's `type` wins.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { PASSWORD_PARTS } from '../engine/rules';
import { TextInput, type TextInputProps } from '../TextInput';
import { MessageId } from '../useErrorProps';

/**
 * The patterns are those of the form rules. Each text is also the React key of its line and so
 * must be unique.
 */
const REQUIREMENTS: [text: string, test: RegExp][] = [
  ['Mínimo de 8 caracteres', PASSWORD_PARTS.length],
  ['Ao menos uma letra maiúscula (AZ)', PASSWORD_PARTS.capital],
  ['Ao menos uma letra minúscula (az)', PASSWORD_PARTS.small],
  ['Pelo menos um número', PASSWORD_PARTS.digit],
  ['Ao menos um símbolo (`~! @ # $% ^ & * () _ + - = {} | \\:"; \'<>?,. /', PASSWORD_PARTS.symbol],
];

/** A new password with what it still lacks. */
export function PasswordRequirements(props: TextInputProps) {
  // No value counts as an empty password.
  const password = String(props.value ?? '');
  return (
    <View>
      <TextInput type="strong-password" {...props} />
      <View nativeID={use(MessageId)} style={styles.list}>
        {REQUIREMENTS.map(([text, test]) => (
          <Requirement isMet={test.test(password)} key={text} text={text} />
        ))}
      </View>
    </View>
  );
}

/**
 * `accessible` joins icon and text into one stop for screen readers, and the icon's label says in
 * words what sighted users see by colour.
 */
function Requirement({ text, isMet }: { text: string; isMet: boolean }) {
  return (
    <View accessible style={row}>
      <Icon
        accessibilityLabel={isMet ? 'Cumprido' : 'Falta'}
        accessibilityRole="image"
        color={isMet ? colors.green : colors.red}
        name={isMet ? 'check-circle' : 'error-circle'}
        size={20}
      />
      <Text color={isMet ? colors.green : colors.blackOpacity60} look="detail" style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

/**
 * Shrinking lets a long requirement wrap beside its icon instead of running off the edge.
 */
const styles = StyleSheet.create({
  list: { gap: space.xs, marginVertical: space.s },
  text: { flexShrink: 1, marginLeft: space.s },
});

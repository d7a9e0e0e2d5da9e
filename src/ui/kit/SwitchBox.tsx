import { StyleSheet } from 'react-native';
import { Text } from '../Text';
import { colors, flex, row, space } from '../theme';
import { Pressable } from './Pressable';
import { Switch } from './Switch';

export interface SwitchBoxProps {
  label: string;
  enabled: boolean;
  setEnabled: (enabled: boolean) => void;
  /** The state in words, beside the switch. */
  valueText?: { enabled: string; disabled: string };
}

/** A switch among the fields of a care form. Fingers may press all of the box. */
export const SwitchBox = ({ label, enabled, setEnabled, valueText }: SwitchBoxProps) => (
  <Pressable
    accessible={false}
    onPress={() => setEnabled(!enabled)}
    style={styles.box}
    tabIndex={-1}
  >
    <Text aria-hidden color={colors.darkestGray} look="heading" style={flex} weight="bold">
      {label}
    </Text>
    {valueText && (
      <Text color={colors.zelora.grayLight} look="note">
        {enabled ? valueText.enabled : valueText.disabled}
      </Text>
    )}
    <Switch accessibilityLabel={label} onValueChange={setEnabled} value={enabled} />
  </Pressable>
);

const styles = StyleSheet.create({
  box: {
    ...row,
    backgroundColor: colors.darkWhite,
    borderRadius: 8,
    gap: space.m,
    paddingHorizontal: space.m,
    paddingVertical: 13,
  },
});

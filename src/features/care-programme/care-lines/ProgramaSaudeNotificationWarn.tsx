/*
 * Draws a highlighted box with a drawing, a text and a button. It keeps no state: the parent
 * decides when it shows and what a press does.
 */
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';

interface ProgramaSaudeNotificationWarnProps {
  text: string;
  /**
   * Names of entries in svgIcons, which the lookup below depends on.
   */
  icon: 'IconSMSMinhaSaude' | 'IconClipboardMinhaSaude';
  buttonLabel: string;
  onPress: () => void;
}

/** Something waits for the member's answer. */
export function ProgramaSaudeNotificationWarn({
  text,
  icon,
  buttonLabel,
  onPress,
}: ProgramaSaudeNotificationWarnProps) {
  // The capital letter is needed: JSX takes a lower-case tag for a built-in element and not for a
  // variable.
  const Drawing = svgIcons[icon];
  return (
    <View style={styles.box}>
      <Drawing />
      <View style={styles.content}>
        <Text look="strong">{text}</Text>
        <Button label={buttonLabel} onPress={onPress} stretch type="orangeOpacity" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...row,
    backgroundColor: colors.lightYellow,
    borderRadius: 8,
    gap: space.m,
    marginBottom: space.m,
    padding: space.m,
  },
  content: { flex: 1, gap: space.s },
});

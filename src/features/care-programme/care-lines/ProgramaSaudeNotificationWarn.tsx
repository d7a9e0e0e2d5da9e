import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';

interface ProgramaSaudeNotificationWarnProps {
  text: string;
  icon: 'IconSMSMinhaSaude' | 'IconClipboardMinhaSaude';
  buttonLabel: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Something waits for the member's answer. */
export function ProgramaSaudeNotificationWarn({
  text,
  icon,
  buttonLabel,
  onPress,
  style,
}: ProgramaSaudeNotificationWarnProps) {
  const Drawing = svgIcons[icon];
  return (
    <View style={[styles.box, style]}>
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
    padding: space.m,
  },
  content: { flex: 1, gap: space.s },
});

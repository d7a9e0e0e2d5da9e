import { StyleSheet, View } from 'react-native';
import { Link } from '@/ui/kit/Link';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';

interface EnvioNoteProps {
  /** Such as "Enviando...". */
  label: string;
  isUnsent?: boolean;
  onSendAgain?: () => void;
}

/** Says of a message of the member's own that it may not be there. */
export function EnvioNote({ label, isUnsent = false, onSendAgain }: EnvioNoteProps) {
  const live = useLiveRegion(isUnsent ? label : undefined);
  return (
    <View {...live} style={styles.row}>
      <Text color={isUnsent ? colors.toast.error.text : colors.grayLight} look="footnote">
        {label}
      </Text>
      {onSendAgain && <Link config={linkConfig} label="Tentar novamente" onPress={onSendAgain} />}
    </View>
  );
}

const linkConfig = { color: colors.darkGreen, size: 12 };

const styles = StyleSheet.create({
  row: { ...row, alignSelf: 'flex-end', gap: space.m, marginTop: space.xxs },
});

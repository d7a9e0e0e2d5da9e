import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import { space } from '../theme';
import { PressArea } from './PressArea';

interface ReloadNoteProps {
  text: string;
  /** Asks again; without it the note is no button and doesn't say that it is one. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One line in place of a small block's content: a press anywhere on it asks again. */
export const ReloadNote = ({ text, onPress, style }: ReloadNoteProps) => (
  <PressArea onPress={onPress} style={[styles.note, style]}>
    <Text look="note" style={styles.text}>
      {onPress ? `${text} Toque para atualizar.` : text}
    </Text>
  </PressArea>
);

const styles = StyleSheet.create({
  note: { justifyContent: 'center', minHeight: 48, paddingVertical: space.s },
  text: { textAlign: 'center' },
});

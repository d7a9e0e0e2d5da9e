/*
 * Offers the two answers to whether a dose was taken, on the agenda's cards and in its modal
 * alike. It keeps nothing and shows no earlier answer; what a press means is up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { Button } from '@/ui/kit/Button';
import { colors, row, space } from '@/ui/theme';

interface YesOrNoButtonsProps {
  /** The medicine's name: a day has several of these pairs. */
  nome: Maybe<string>;
  /**
   * True for "tomei", false for "não tomei". Without a name the spoken labels are trimmed to just
   * those words.
   */
  onPress: (wasTaken: boolean) => void;
}

/** Asks whether a dose was taken. */
export const YesOrNoButtons = ({ nome, onPress }: YesOrNoButtonsProps) => (
  <View style={styles.buttons}>
    <Button
      accessibilityLabel={`Não tomei ${nome ?? ''}`.trim()}
      label="não tomei"
      onPress={() => onPress(false)}
      style={[styles.button, styles.no]}
      type="transparentRed"
    />
    <Button
      accessibilityLabel={`Tomei ${nome ?? ''}`.trim()}
      label="tomei"
      onPress={() => onPress(true)}
      style={[styles.button, styles.yes]}
      type="transparentGreen"
    />
  </View>
);

const styles = StyleSheet.create({
  buttons: { ...row, alignItems: 'stretch', gap: 30, justifyContent: 'center', marginTop: space.s },
  button: { borderWidth: 0, paddingHorizontal: space.s, width: 115 },
  no: { backgroundColor: colors.lightRed3 },
  yes: { backgroundColor: colors.lightGreen },
});

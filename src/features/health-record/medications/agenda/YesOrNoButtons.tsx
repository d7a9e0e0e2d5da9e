import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/kit/Button';
import { colors, row, space } from '@/ui/theme';

/** Asks whether a dose was taken. */
export const YesOrNoButtons = ({ onPress }: { onPress: (wasTaken: boolean) => void }) => (
  <View style={styles.buttons}>
    <Button
      label="não tomei"
      onPress={() => onPress(false)}
      style={[styles.button, styles.no]}
      type="transparentRed"
    />
    <Button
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

// What the header shares with the page that waits for it, which has to do without animations.
import { StyleSheet } from 'react-native';
import { device } from '@/platform/device';
import { Icon } from '../icons/Icon';
import { colors, space } from '../theme';
import { Touchable } from './Touchable';

/** Height of the expanded header, status bar included. */
export const HEADER_HEIGHT_MAX = 130;

/** Where the row of the buttons stands under a status bar of that height. */
export function headerRow(statusBar: number) {
  const topOffset = statusBar - (device.os === 'ios' ? 14 : 0);
  return { topOffset, rowHeight: (HEADER_HEIGHT_MAX - topOffset) / 2 };
}

export const BackButton = ({ onPress }: { onPress?: () => void }) => (
  <Touchable accessibilityLabel="Voltar" hitSlop={20} onPress={onPress} style={styles.button}>
    <Icon color={colors.green} name="line-arrow-left" size={18} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: { height: '100%', justifyContent: 'center', paddingHorizontal: space.s },
});

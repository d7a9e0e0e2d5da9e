import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Pressable } from '@/ui/kit/Pressable';
import { colors } from '@/ui/theme';

/** The switch between the card's two sides; on while the back is up. */
export const BackSwitch = ({ isOn, onPress }: { isOn: boolean; onPress: () => void }) => (
  <Pressable
    accessibilityLabel="Verso do cartão"
    accessibilityRole="switch"
    aria-checked={isOn}
    hitSlop={10}
    onPress={onPress}
    style={styles.track}
  >
    <Animated.View style={[styles.thumb, { transform: [{ translateX: isOn ? TRAVEL : 0 }] }]} />
  </Pressable>
);

const THUMB = 18;
const SPACE = 3;
const WIDTH = 44;
const TRAVEL = WIDTH - THUMB - 2 * SPACE - 2;

const styles = StyleSheet.create({
  track: {
    backgroundColor: colors.white,
    borderColor: colors.cardGreen,
    borderRadius: 20,
    borderWidth: 1,
    padding: SPACE,
    width: WIDTH,
  },
  thumb: {
    backgroundColor: colors.limeGreen,
    borderRadius: THUMB,
    height: THUMB,
    transitionDuration: 250,
    transitionProperty: 'transform',
    width: THUMB,
  },
});

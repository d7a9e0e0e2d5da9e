/*
 * Draws three small arrowheads in a row whose borders fade between pale and dark without end, each
 * starting 100 ms after the one to its left. The component sets the timing alone; the keyframes
 * and the shape are constants that the arrows share.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { colors, space } from '@/ui/theme';

interface GroupedArrowRightAnimatedProps {
  /** How long the first one waits, in milliseconds. */
  animationSpeed?: number;
  /**
   * The time of one fade in one direction. The direction alternates, so at 800 it takes 1600 ms to
   * go dark and pale again.
   */
  animationDuration?: number;
}

/** A wave that runs to the right: something is on its way. */
export const GroupedArrowRightAnimated = ({
  animationSpeed = 600,
  animationDuration = 800,
}: GroupedArrowRightAnimatedProps) => (
  <View style={styles.arrows}>
    {[0, 100, 200].map((delay) => (
      <Animated.View
        key={delay}
        style={[
          styles.arrow,
          {
            ...darkening,
            animationDelay: `${animationSpeed + delay}ms`,
            animationDuration: `${animationDuration}ms`,
          },
        ]}
      />
    ))}
  </View>
);

/**
 * Both the resting colour and the start of the keyframes, so that an arrow doesn't jump in colour
 * when its delay ends.
 */
const PALE = 'rgba(192, 192, 192, 0.5)';

const darkening = {
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  animationName: {
    from: { borderColor: PALE },
    to: { borderColor: colors.blackOpacity60 },
  },
} as const;

const styles = StyleSheet.create({
  arrows: { flexDirection: 'row', paddingRight: space.xs },
  arrow: {
    borderColor: PALE,
    borderRightWidth: 2,
    borderTopWidth: 2,
    height: 8,
    marginLeft: -2,
    transform: [{ rotate: '45deg' }],
    width: 8,
  },
});

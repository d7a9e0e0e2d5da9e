import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

interface FlipViewProps {
  front: ReactNode;
  back: ReactNode;
  isFlipped: boolean;
}

/** Two faces of one thing, which turns over from one to the other. */
export function FlipView({ front, back, isFlipped }: FlipViewProps) {
  const turn = useSharedValue(isFlipped ? 1 : 0);
  useEffect(() => {
    turn.set(withTiming(isFlipped ? 1 : 0, { duration: 250 }));
  }, [isFlipped, turn]);

  return (
    <View style={styles.space}>
      <Face isUp={!isFlipped} place={0} turn={turn}>
        {front}
      </Face>
      <Face isUp={isFlipped} place={1} turn={turn}>
        {back}
      </Face>
    </View>
  );
}

interface FaceProps {
  children: ReactNode;
  isUp: boolean;
  /** Where in the turn this face looks straight at the member. */
  place: 0 | 1;
  turn: SharedValue<number>;
}

function Face({ children, isUp, place, turn }: FaceProps) {
  const style = useAnimatedStyle(() => {
    const away = turn.get() - place;
    return {
      // The edge is all there is to see at the half; from there on it is the other face.
      opacity: Math.abs(away) < 0.5 ? 1 : 0,
      transform: [{ perspective: 1200 }, { rotateY: `${away * 180}deg` }],
    };
  });
  return (
    <Animated.View
      aria-hidden={!isUp}
      pointerEvents={isUp ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, style]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ space: { flex: 1 } });

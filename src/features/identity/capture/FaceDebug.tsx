import { useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle, withSpring, withTiming } from 'react-native-reanimated';
import type { Face } from '@/platform/faceCamera';

/** Shows developers what the detector sees. */
export function FaceDebug({ face }: { face: Face | undefined }) {
  const { width: screen } = useWindowDimensions();
  const nowhere = { x: screen / 2, y: screen / 2, width: 0, height: 0 };
  const { x, y, width, height } = face?.bounds ?? nowhere;

  const box = useAnimatedStyle(() => ({
    left: withSpring(x),
    top: withSpring(y),
    width: withSpring(width),
    height: withSpring(height),
    opacity: withTiming(face ? 1 : 0, { duration: 100 }),
    transform: [{ rotate: withSpring(`${face?.rollAngle ?? 0}deg`) }],
  }));

  return (
    <Animated.View
      pointerEvents="none"
      style={[{ position: 'absolute', borderWidth: 5, borderColor: '#FF000050' }, box]}
    />
  );
}

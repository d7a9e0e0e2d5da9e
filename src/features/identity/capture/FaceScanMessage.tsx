import Animated from 'react-native-reanimated';
import { useLiveRegion } from '@/ui/useLiveRegion';
import { CaptureText } from './CaptureText';
import { useReadable } from './useReadable';

/** Tells the member what to do, in writing and to the screen reader. */
export function FaceScanMessage({ text }: { text: string }) {
  const shown = useReadable(text);
  const live = useLiveRegion(shown);

  return (
    <Animated.View {...live} style={pulsing}>
      <CaptureText weight="bold">{shown}</CaptureText>
    </Animated.View>
  );
}

const pulsing = {
  animationDirection: 'alternate',
  animationDuration: '900ms',
  animationIterationCount: 'infinite',
  animationName: { from: { transform: [{ scale: 1 }] }, to: { transform: [{ scale: 1.1 }] } },
  animationTimingFunction: 'ease-in-out',
} as const;

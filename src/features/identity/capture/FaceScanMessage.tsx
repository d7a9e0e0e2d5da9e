import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import Animated from 'react-native-reanimated';
import { device } from '@/platform/device';
import { CaptureText } from './CaptureText';
import { useReadable } from './useReadable';

/** Tells the member what to do, in writing and to the screen reader. */
export function FaceScanMessage({ text }: { text: string }) {
  const shown = useReadable(text);

  useEffect(() => {
    // Elsewhere live regions are read by themselves.
    if (device.os === 'ios') AccessibilityInfo.announceForAccessibility(shown);
  }, [shown]);

  return (
    <Animated.View accessibilityLiveRegion="polite" style={pulsing}>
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

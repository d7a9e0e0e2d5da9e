import { useEffect } from 'react';
import { AccessibilityInfo, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { device } from '@/platform/device';
import { Text } from '@/ui/Text';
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
      <Text size={20} style={styles.text} weight="bold">
        {shown}
      </Text>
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

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
});

import { AccessibilityInfo } from 'react-native';
import { follow } from '@/platform/follow';
import type { ScreenReader } from '@/platform/screenReader';

function onChange(report: (isOn: boolean) => void) {
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', report);
  return () => subscription.remove();
}

export const screenReader: ScreenReader = {
  announce: (text) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true }),
  moveTo: (control) => AccessibilityInfo.sendAccessibilityEvent(control, 'focus'),
  onState: (listener) => follow(AccessibilityInfo.isScreenReaderEnabled, onChange, listener),
};

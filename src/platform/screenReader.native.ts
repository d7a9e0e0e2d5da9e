import { AccessibilityInfo } from 'react-native';
import type { ScreenReader } from '@/platform/screenReader';

export const screenReader: ScreenReader = {
  announce: (text) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true }),
};

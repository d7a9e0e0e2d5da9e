import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { device } from '@/platform/device';
import { flex } from '../theme';

export interface KeyboardAvoidProps {
  children: ReactNode;
  verticalOffset?: number;
  enabled?: boolean;
}

/** Lifts its content above the keyboard. */
export function KeyboardAvoid({ children, verticalOffset, enabled = true }: KeyboardAvoidProps) {
  const { top } = useSafeAreaInsets();
  if (!enabled) return children;

  return (
    <KeyboardAvoidingView
      behavior={device.os === 'android' ? 'height' : 'padding'}
      keyboardVerticalOffset={verticalOffset ?? 50 + top}
      style={flex}
    >
      {children}
    </KeyboardAvoidingView>
  );
}

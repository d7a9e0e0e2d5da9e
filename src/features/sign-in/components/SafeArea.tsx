import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface SafeAreaProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Keeps its children clear of status bar, notch and home bar; its background reaches behind them. */
export function SafeArea({ style, children }: SafeAreaProps) {
  const { top, right, bottom, left } = useSafeAreaInsets();
  const insets = {
    paddingTop: top,
    paddingRight: right,
    paddingBottom: bottom,
    paddingLeft: left,
  };
  return <View style={[insets, style]}>{children}</View>;
}

import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

export interface CollapsibleProps {
  collapsed: boolean;
  children?: ReactNode;
}

/** Folds its children away and keeps them mounted. */
export function Collapsible({ collapsed, children }: CollapsibleProps) {
  const height = useSharedValue(0);
  const open = useSharedValue(collapsed ? 0 : 1);

  useEffect(() => {
    open.set(withTiming(collapsed ? 0 : 1));
  }, [collapsed, open]);

  const fold = useAnimatedStyle(() => ({ height: height.get() * open.get() }));
  return (
    <Animated.View
      aria-hidden={collapsed}
      pointerEvents={collapsed ? 'none' : 'auto'}
      style={[styles.window, fold]}
    >
      <View
        onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
        style={styles.content}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { width: '100%', overflow: 'hidden' },
  content: { position: 'absolute', width: '100%' },
});

import { useEffect, useState, useSyncExternalStore } from 'react';
import { View, type ViewProps } from 'react-native';
import { useIsCovered } from '@/core/hooks';
import { createEvent } from '@/platform/event';

const changed = createEvent<[]>();
let heights: { height: number }[] = [];

function stand(height: number) {
  const entry = { height };
  heights = [...heights, entry];
  changed.emit();
  return () => {
    heights = heights.filter((other) => other !== entry);
    changed.emit();
  };
}

/** How much room the bottom of the screen in view takes. Toasts stand above it. */
export const useFixedBottom = () =>
  useSyncExternalStore(changed.on, () => Math.max(0, ...heights.map(({ height }) => height)));

/** What stays at the bottom of its screen while the rest scrolls. */
export function FixedBottom(props: ViewProps) {
  const isCovered = useIsCovered();
  const [height, setHeight] = useState(0);
  useEffect(() => (isCovered || !height ? undefined : stand(height)), [isCovered, height]);
  return <View {...props} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} />;
}

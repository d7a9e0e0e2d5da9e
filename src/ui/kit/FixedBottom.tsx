import { useRef, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { useKeepClear, useStand } from './toastRoom';

/** What stays at the bottom of its screen while the rest scrolls. */
export function FixedBottom(props: ViewProps) {
  const [height, setHeight] = useState(0);
  useStand({ height, beneath: 0 });
  return <View {...props} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} />;
}

interface ScrolledButtonProps extends ViewProps {
  /** What is marked above it: whoever reads that it is wrong must see it. */
  marked?: () => View | undefined;
}

/** A button that scrolls with its page: toasts don't come over it either. */
export function ScrolledButton({ marked, ...props }: ScrolledButtonProps) {
  const view = useRef<View>(null);
  useKeepClear(() => view.current);
  useKeepClear(() => marked?.());

  return <View {...props} collapsable={false} ref={view} />;
}

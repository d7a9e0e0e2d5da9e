import { type ReactNode, use, useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { bringIntoView, ScrollArea } from '../ScrollArea';
import { useLiveRegion } from '../useLiveRegion';

interface RefusalProps {
  /** What the children say. */
  text: string;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Around a no that is shown in place: it comes into view and is spoken. Its owner takes it away
 * when the member tries again, so that the same no is news the second time too.
 */
export function Refusal({ text, children, style }: RefusalProps) {
  const area = use(ScrollArea);
  const view = useRef<View>(null);
  const live = useLiveRegion(text);

  const show = useEffectEvent(() => view.current && area && bringIntoView(view.current, area));
  useEffect(() => {
    if (text) show();
  }, [text]);

  return (
    <View accessible {...live} ref={view} role="alert" style={style}>
      {children}
    </View>
  );
}

import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { ScrollArea } from '../ScrollArea';
import { space } from '../theme';

/** The part of a dialog or sheet that scrolls. While it has more to show, a keyboard stops on it. */
export function ModalScroll({
  children,
  ...props
}: Omit<ScrollViewProps, 'onContentSizeChange' | 'onLayout'>) {
  const view = useRef<ScrollView>(null);
  const [room, setRoom] = useState(0);
  const [needed, setNeeded] = useState(0);

  return (
    <ScrollView
      {...props}
      onContentSizeChange={(_, height) => setNeeded(Math.round(height))}
      onLayout={({ nativeEvent: { layout } }) => setRoom(Math.round(layout.height))}
      ref={view}
      tabIndex={needed > room ? 0 : undefined}
    >
      <ScrollArea value={{ view, start: space.s }}>{children}</ScrollArea>
    </ScrollView>
  );
}

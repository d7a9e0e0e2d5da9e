import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useWindowDimensions, View, type ViewProps } from 'react-native';
import { useIsCovered } from '@/core/hooks';
import { useAppSelector } from '@/core/store';
import { clock } from '@/platform/clock';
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

function useStand(height: number) {
  const isCovered = useIsCovered();
  useEffect(() => (isCovered || !height ? undefined : stand(height)), [isCovered, height]);
}

/** What stays at the bottom of its screen while the rest scrolls. */
export function FixedBottom(props: ViewProps) {
  const [height, setHeight] = useState(0);
  useStand(height);
  return <View {...props} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} />;
}

/** A toast of several lines, and the room around it. */
const TOAST_REACH = 140;

/** Milliseconds in which a form has marked what is missing, and has scrolled there. */
const TO_REST = 400;

/** A button that scrolls with its page: a toast that would come over it stands above it as well. */
export function ScrolledButton(props: ViewProps) {
  const newestToast = useAppSelector(({ toast }) => toast.at(-1)?.id);
  const { height: screen } = useWindowDimensions();
  const view = useRef<View>(null);
  const [height, setHeight] = useState(0);
  useStand(height);

  useEffect(() => {
    if (!newestToast) return setHeight(0);
    const measure = () =>
      view.current?.measureInWindow((_x, top, _width, own) => {
        const isUnderToast = top < screen && top + own > screen - TOAST_REACH;
        setHeight(isUnderToast ? screen - top : 0);
      });
    measure();
    return clock.after(TO_REST, measure);
  }, [newestToast, screen]);

  return <View {...props} collapsable={false} ref={view} />;
}

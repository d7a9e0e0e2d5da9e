import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { useWindowDimensions, View, type ViewProps } from 'react-native';
import { useIsCovered } from '@/core/hooks';
import { useAppSelector } from '@/core/store';
import { clock } from '@/platform/clock';
import { createEvent } from '@/platform/event';

/** What toasts keep clear of, measured from the lower edge of their layer: an open keyboard lifts it. */
export interface Obstacle {
  /** Up to its top. */
  height: number;
  /** Up to its bottom: a toast may fit beneath what scrolls with its page. */
  beneath: number;
  /** Measured from the lower edge of the screen, whatever the keyboard covers. */
  onScreen?: boolean;
}

const changed = createEvent<[]>();
let obstacles: Obstacle[] = [];

function stand(obstacle: Obstacle) {
  obstacles = [...obstacles, obstacle];
  changed.emit();
  return () => {
    obstacles = obstacles.filter((other) => other !== obstacle);
    changed.emit();
  };
}

/**
 * How far from the lower edge toasts of that height stand: as usual, or closer to fit beneath a
 * button, or else above it and whatever comes next, up to where there is room for them.
 */
export function toastBottom(toasts: number, usual: number, around: Obstacle[]) {
  const upwards = [...around].sort((a, b) => a.beneath - b.beneath);
  const bottom = upwards.reduce(
    (from, { beneath, height }) => (beneath < from + toasts ? Math.max(from, height) : from),
    0,
  );
  return bottom || Math.min(usual, ...around.map(({ beneath }) => beneath - toasts));
}

/** What stands that far up in the way of toasts. The rest lies under the keyboard. */
export const above = (lifted: number, around: Obstacle[]) =>
  around
    .map((obstacle) =>
      obstacle.onScreen
        ? { height: obstacle.height - lifted, beneath: obstacle.beneath - lifted }
        : obstacle,
    )
    .filter(({ height }) => height > 0);

/** `toastBottom` on the screen in view, in a layer that a keyboard has lifted so far. */
export const useToastBottom = (toasts: number, usual: number, lifted: number) =>
  useSyncExternalStore(changed.on, () => toastBottom(toasts, usual, above(lifted, obstacles)));

function useStand({ height, beneath, onScreen }: Obstacle) {
  const isCovered = useIsCovered();
  useEffect(
    () => (isCovered || !height ? undefined : stand({ height, beneath, onScreen })),
    [isCovered, height, beneath, onScreen],
  );
}

/** What stays at the bottom of its screen while the rest scrolls. */
export function FixedBottom(props: ViewProps) {
  const [height, setHeight] = useState(0);
  useStand({ height, beneath: 0 });
  return <View {...props} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} />;
}

/** Milliseconds in which a form has marked what is missing, and has scrolled there. */
const TO_REST = 400;

const NOWHERE: Obstacle = { height: 0, beneath: 0 };

/** Toasts keep clear of that part of the page too, wherever it stands when they are said. */
function useKeepClear(find: () => View | null | undefined) {
  const newestToast = useAppSelector(({ toast }) => toast.at(-1)?.id);
  const { height: screen } = useWindowDimensions();
  const [place, setPlace] = useState(NOWHERE);
  useStand(place);

  const partNow = useEffectEvent(() => find());
  useEffect(() => {
    if (!newestToast) return setPlace(NOWHERE);
    const measure = () => {
      const part = partNow();
      if (!part) return setPlace(NOWHERE);
      part.measureInWindow((_x, top, _width, own) => {
        const height = Math.max(0, screen - top);
        setPlace({ height, beneath: height - own, onScreen: true });
      });
    };
    measure();
    return clock.after(TO_REST, measure);
  }, [newestToast, screen]);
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

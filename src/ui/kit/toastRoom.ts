// Where toasts may stand: clear of buttons, and of what they tell about.
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useWindowDimensions, type View } from 'react-native';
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

/** Toasts keep clear of what stands there while its screen is in view. */
export function useStand({ height, beneath, onScreen }: Obstacle) {
  const isCovered = useIsCovered();
  useEffect(
    () => (isCovered || !height ? undefined : stand({ height, beneath, onScreen })),
    [isCovered, height, beneath, onScreen],
  );
}

/** Milliseconds in which a form has marked what is missing, and has scrolled there. */
const TO_REST = 400;

const NOWHERE: Obstacle = { height: 0, beneath: 0 };

/** Toasts keep clear of that part of the page too, wherever it stands when they are said. */
export function useKeepClear(find: () => View | null | undefined) {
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

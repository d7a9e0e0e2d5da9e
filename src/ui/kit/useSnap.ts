import { Gesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  clamp,
  Easing,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { dropClick } from './dropClick';

interface Snap {
  axis: 'x' | 'y';
  /** Length of one item on the axis. */
  itemSize: number;
  /** Position of the last item. */
  last: number;
  start: number;
  /** Rests within one item: 10 lets a ruler stop at tenths. */
  parts?: number;
  enabled?: boolean;
  /** Fast flings run further; slow ones stay as exact. */
  isLong?: boolean;
  /**
   * Told where it comes to rest as soon as the finger lets go: who saves while it still turns saves
   * what it will show.
   */
  onChoose: (position: number) => void;
}

/** How long a fling runs on, and how far: with cubic easing it leaves the finger at its own speed. */
const FLING = 1;
const CARRY = FLING / 3;
const SLOWEST_FLING = 100;

/** On a long way a fling runs as many times further as it is faster than this, up to a limit. */
const GENTLE_FLING = 500;
const MOST_BOOST = 3;

/**
 * The movement of wheels and rulers: follows the finger, runs on when flung and comes to rest on an
 * item. `position` counts items and lives on the UI thread.
 */
export function useSnap({
  axis,
  itemSize,
  last,
  start,
  parts = 1,
  enabled = true,
  isLong = false,
  onChoose,
}: Snap) {
  const position = useSharedValue(start);
  const grabbedAt = useSharedValue(0);
  /** On the short way to an item that was chosen, by a press or by letting go near it. */
  const isSettling = useSharedValue(false);

  function moveTo(target: number, seconds = 0.25) {
    'worklet';
    const rest = clamp(Math.round(target * parts) / parts, 0, last);
    isSettling.set(seconds < FLING);
    position.set(withTiming(rest, { duration: seconds * 1000, easing: Easing.out(Easing.cubic) }));
    scheduleOnRN(onChoose, rest);
  }

  /** Ends a fling on the item that is nearest now. */
  function stop() {
    if (isSettling.get()) return;
    const rest = clamp(Math.round(position.get() * parts) / parts, 0, last);
    position.set(rest);
    onChoose(rest);
  }

  const pan = Gesture.Pan()
    .withTestId('snap')
    .enabled(enabled)
    .onBegin(() => cancelAnimation(position))
    .onStart(() => {
      isSettling.set(false);
      grabbedAt.set(position.get());
    })
    .onUpdate((event) => {
      const moved = axis === 'x' ? event.translationX : event.translationY;
      position.set(clamp(grabbedAt.get() - moved / itemSize, 0, last));
    })
    .onFinalize((event, dragged) => {
      const velocity = axis === 'x' ? event.velocityX : event.velocityY;
      const flung = dragged && Math.abs(velocity) > SLOWEST_FLING;
      const boost = isLong ? clamp(Math.abs(velocity) / GENTLE_FLING, 1, MOST_BOOST) : 1;
      const run = (velocity * CARRY * boost) / itemSize;
      if (flung) moveTo(position.get() - run, FLING * Math.sqrt(boost));
      else moveTo(position.get());
      if (dragged) scheduleOnRN(dropClick);
    });

  const gesture =
    axis === 'x'
      ? pan.activeOffsetX([-5, 5]).failOffsetY([-15, 15])
      : pan.activeOffsetY([-5, 5]).failOffsetX([-15, 15]);

  return { position, gesture, moveTo, stop };
}

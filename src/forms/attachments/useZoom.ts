import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface Size {
  width: number;
  height: number;
}

interface Ends {
  /** The picture became larger than its frame, or fits again. */
  onZoom: (isZoomed: boolean) => void;
  /** It was pulled down. */
  onPull: () => void;
}

const LARGEST = 5;
const DOUBLE_TAP = 2.5;
/** How far, or how fast, a picture is pulled down to let go of it. */
const PULL = { distance: 120, speed: 900 };

const within = (value: number, limit: number) => {
  'worklet';
  return Math.max(-limit, Math.min(limit, value));
};

/**
 * Pinch, double tap, move and pull for one picture in a frame. Everything that follows the fingers
 * happens on the UI thread.
 */
export function useZoom({ onZoom, onPull }: Ends) {
  const [isZoomed, setZoomed] = useState(false);
  const frame = useSharedValue<Size>({ width: 0, height: 0 });
  /** Height for each unit of width; until it is known the picture fills the frame. */
  const ratio = useSharedValue(0);
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  function tell(now: boolean) {
    if (now === isZoomed) return;
    setZoomed(now);
    onZoom(now);
  }

  /** Where the picture lies when `factor` larger, with the point at the focus kept in its place. */
  function zoomedAt(factor: number, focus: { x: number; y: number }) {
    'worklet';
    const { width, height } = frame.get();
    const fromCentre = { x: focus.x - width / 2, y: focus.y - height / 2 };
    return {
      scale: scale.get() * factor,
      x: fromCentre.x - (fromCentre.x - x.get()) * factor,
      y: fromCentre.y - (fromCentre.y - y.get()) * factor,
    };
  }

  /** Moves there, but never shows an empty edge where there is picture left to show. */
  function settle(to: { scale: number; x: number; y: number }) {
    'worklet';
    const { width, height } = frame.get();
    const fitted = Math.min(width, height / (ratio.get() || height / width));
    const size = Math.max(1, Math.min(LARGEST, to.scale));
    const free = {
      x: Math.max(0, (fitted * size - width) / 2),
      y: Math.max(0, (fitted * (ratio.get() || height / width) * size - height) / 2),
    };
    scale.set(withTiming(size));
    x.set(withTiming(within(to.x, free.x)));
    y.set(withTiming(within(to.y, free.y)));
    scheduleOnRN(tell, size > 1);
  }

  const stay = () => {
    'worklet';
    settle({ scale: scale.get(), x: x.get(), y: y.get() });
  };

  const pinch = Gesture.Pinch()
    .onChange(({ scaleChange, focalX, focalY }) => {
      const to = zoomedAt(scaleChange, { x: focalX, y: focalY });
      scale.set(to.scale);
      x.set(to.x);
      y.set(to.y);
    })
    .onEnd(stay);

  const move = Gesture.Pan()
    .enabled(isZoomed)
    .averageTouches(true)
    .onChange(({ changeX, changeY }) => {
      x.set(x.get() + changeX);
      y.set(y.get() + changeY);
    })
    .onEnd(stay);

  // A picture that fits leaves sideways movements to the row it stands in.
  const pull = Gesture.Pan()
    .enabled(!isZoomed)
    .activeOffsetY([-10, 10])
    .failOffsetX([-15, 15])
    .onChange(({ changeY }) => y.set(y.get() + changeY))
    .onEnd(({ velocityY }) => {
      const isPulled = y.get() > PULL.distance || (y.get() > 0 && velocityY > PULL.speed);
      if (scale.get() === 1 && isPulled) scheduleOnRN(onPull);
      else stay();
    });

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDistance(20)
    .onEnd((tap) => {
      settle(scale.get() > 1 ? { scale: 1, x: 0, y: 0 } : zoomedAt(DOUBLE_TAP, tap));
    });

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));

  return {
    gesture: Gesture.Simultaneous(pinch, move, pull, doubleTap),
    style,
    measureFrame: (size: Size) => frame.set(size),
    measurePicture: ({ width, height }: Size) => ratio.set(height / width),
  };
}

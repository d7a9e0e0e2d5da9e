import { useEffect, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { appEvents } from '@/platform/appEvents';
import { clock } from '@/platform/clock';

/** A browser tells of a press a little after the finger has left. */
const LIFTED = 100;

/** How far a finger goes that doesn't just press. */
const SWIPE = 30;

/** A browser's event has no place of its own. */
const placeOf = ({ nativeEvent }: GestureResponderEvent) =>
  nativeEvent.changedTouches[0]?.pageX ?? 0;

/**
 * The cards move once the code for it is there and no finger is on them: its press would be lost.
 * `hands` watches them until then, and `isSwiped` tells that a swipe came too early.
 */
export function useMoves(areMany: boolean, load: () => Promise<void>) {
  const [isLoaded, setLoaded] = useState(false);
  const [moves, setMoves] = useState(false);
  const [touchedAt, setTouchedAt] = useState<number>();
  const [isSwiped, setSwiped] = useState(false);
  const isTouched = touchedAt !== undefined;

  useEffect(
    () => (areMany ? appEvents.whenIdle(() => void load().then(() => setLoaded(true))) : undefined),
    [areMany, load],
  );
  useEffect(
    () => (isLoaded && !isTouched ? clock.after(LIFTED, () => setMoves(true)) : undefined),
    [isLoaded, isTouched],
  );

  const hands = {
    onTouchStart: (event: GestureResponderEvent) => setTouchedAt(placeOf(event)),
    onTouchEnd(event: GestureResponderEvent) {
      const way = placeOf(event) - (touchedAt ?? placeOf(event));
      if (Math.abs(way) > SWIPE) setSwiped(way < 0);
      setTouchedAt(undefined);
    },
    onTouchCancel: () => setTouchedAt(undefined),
  };
  return { moves: moves && areMany, isSwiped, hands: moves || !areMany ? undefined : hands };
}

import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { sinceTouch } from '@/core/calm';
import { usePageInView } from '@/core/navigation';
import { clock } from '@/platform/clock';
import { answersGiven, onAnswered } from '@/platform/prompts';
import { dialogsGone, onDialogsGone } from './dialogs';
import { DOUBLE_TAP } from './touchSize';

interface ShieldProps {
  /** Milliseconds. */
  rest?: number;
  /** False: a tap doesn't begin the wait anew. */
  restarts?: boolean;
  /** The wait began with the last touch: a page that came late takes nobody's tap. */
  isOfTouch?: boolean;
}

/** Who taps on steadily means what is there by now. */
const RESTARTS = 3;

/**
 * Lies over a view that has just come under the finger, and takes the taps that were meant for what
 * stood there before. It goes once the finger rests for so long, or goes on all the same.
 */
export function Shield({ rest = DOUBLE_TAP, restarts = true, isOfTouch }: ShieldProps) {
  const [isUp, setUp] = useState(true);
  const [taps, setTaps] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these taps begins the wait anew
  useEffect(
    () => clock.after(rest - (isOfTouch ? sinceTouch() : 0), () => setUp(false)),
    [rest, taps, isOfTouch],
  );

  return (
    isUp && (
      <View
        collapsable={false}
        onTouchStart={() => restarts && taps < RESTARTS && setTaps(taps + 1)}
        style={StyleSheet.absoluteFill}
        testID="shield"
      />
    )
  );
}

/**
 * Lies over each page that comes into view, also by a way back: the button that led there may have
 * been pressed twice. Whoever finds the app open may press at once.
 */
export function PageShield() {
  const page = usePageInView();
  const [[former, latest], setPages] = useState<(string | undefined)[]>([undefined, page]);
  if (page !== latest) setPages([latest, page]);
  return former && <Shield isOfTouch key={page} restarts={false} />;
}

/**
 * Lies over the page or dialog on which another dialog has just closed. Its closing took a part of a
 * double tap's time.
 */
export function DialogShield() {
  const departures = useSyncExternalStore(onDialogsGone, dialogsGone);
  const [before] = useState(departures);
  return departures > before && <Shield key={departures} rest={DOUBLE_TAP / 2} />;
}

/**
 * Lies over a window in which the phone has just asked something: a double "OK" presses nothing there.
 */
export function AlertShield() {
  // At once: the second tap is on its way.
  const answers = useSyncExternalStore(onAnswered, answersGiven);
  const [before] = useState(answers);
  return answers > before && <Shield key={answers} />;
}

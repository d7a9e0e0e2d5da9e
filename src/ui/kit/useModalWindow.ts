import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useReducer,
  useRef,
  useState,
} from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useIsCovered } from '@/core/hooks';
import { clock } from '@/platform/clock';
import { device } from '@/platform/device';
import { startClosing, whenNoneCloses } from './dialogs';
import { useCounted } from './hold';
import { occupyScreen } from './useTurn';

const OPENING = { duration: 280, easing: Easing.out(Easing.cubic) };
const CLOSING = { duration: 200, easing: Easing.in(Easing.quad) };

/** A window that has not gone by then was never there. */
const LONGEST_LEAVE = 1000;

const NO_WINDOW = { isClosing: false, count: (_change: (before: number) => number) => {} };

/**
 * The window around. An iPhone's that is told to go while another one lies over it sends away only
 * that, and stays, unseen, over the whole app: so it closes those in it, and goes after them.
 */
export const WindowAround = createContext(NO_WINDOW);

/**
 * The life of a modal's window: closed, open, and leaving from the end of the closing animation
 * until the system has taken it away. A window lies above all screens, so it steps aside while
 * another one covers its own, such as the page of a tapped notification.
 */
export function useModalWindow(isWanted: boolean, onHidden?: () => void) {
  const around = use(WindowAround);
  const isVisible = !useIsCovered() && isWanted && !around.isClosing;
  const [phase, setPhase] = useState<'closed' | 'open' | 'leaving'>('closed');
  const [departures, windowGone] = useReducer((count: number) => count + 1, 0);
  const progress = useSharedValue(0);

  const hasWindow = phase !== 'closed';
  const isThere = isVisible || hasWindow;
  useEffect(() => (isThere ? occupyScreen() : undefined), [isThere]);

  const isClosing = hasWindow && !isVisible;
  // Before the effects, so that a modal that opens at the same time knows of it.
  useLayoutEffect(() => (isClosing ? startClosing() : undefined), [isClosing]);

  const [inside, count] = useState(0);
  useCounted(hasWindow, around.count);

  const mayOpen = isVisible && !hasWindow;
  useEffect(() => (mayOpen ? whenNoneCloses(() => setPhase('open')) : undefined), [mayOpen]);

  useEffect(() => {
    if (phase === 'leaving') return clock.after(LONGEST_LEAVE, windowGone);
    if (phase === 'closed') return;
    progress.set(
      isVisible
        ? withTiming(1, OPENING)
        : withTiming(0, CLOSING, (finished) => {
            if (finished) scheduleOnRN(setPhase, 'leaving');
          }),
    );
  }, [phase, isVisible, progress]);

  const close = useEffectEvent(() => {
    if (phase === 'leaving') setPhase('closed');
  });
  useLayoutEffect(() => {
    if (departures > 0) close();
  }, [departures]);

  // Stepping aside is nothing to its owner, who hears of the end alone.
  const wasOpen = useRef(false);
  const hidden = useEffectEvent(() => onHidden?.());
  useLayoutEffect(() => {
    if (phase === 'open') wasOpen.current = true;
    if (phase !== 'closed' || isWanted || !wasOpen.current) return;
    wasOpen.current = false;
    hidden();
  }, [phase, isWanted]);

  return {
    isVisible,
    isOpen: phase === 'open' || (phase === 'leaving' && inside > 0),
    windowGone,
    progress,
    asAround: device.os === 'ios' ? { isClosing, count } : NO_WINDOW,
  };
}

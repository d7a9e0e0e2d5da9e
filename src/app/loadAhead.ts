import type { ComponentType } from 'react';
import { whenCalm } from '@/core/calm';
import { appEvents } from '@/platform/appEvents';
import { network } from '@/platform/network';

type Screen = ComponentType & { preload?: () => Promise<void> };

/**
 * Loads the code of screens one after another, so that they open at once: the urgent ones in the
 * first idle moments, the others only in calm ones. What fails is loaded when it is opened.
 * Returns what stops it.
 */
export function loadAhead(urgent: (Screen | undefined)[], others: Screen[]) {
  const queue = [...new Set([...urgent, ...others])].filter((screen) => screen?.preload);
  let isStopped = false;
  let cancel = () => {};

  function next() {
    const screen = queue.shift();
    if (!screen || isStopped) return;
    const isUrgent = urgent.includes(screen);
    if (!isUrgent && network.savesData()) return;
    const when = isUrgent ? appEvents.whenIdle : whenCalm;
    cancel = when(() => void screen.preload?.().then(next));
  }

  next();
  return () => {
    isStopped = true;
    cancel();
  };
}

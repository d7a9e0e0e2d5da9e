import { useSyncExternalStore } from 'react';
import { type Dia, toDia } from '@/core/format/dates';
import { clock } from '@/platform/clock';

const today = () => toDia(clock.date());

function followMidnight(changed: () => void) {
  const wait = () => {
    const now = clock.date();
    const midnight = new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1);
    return clock.at(midnight, () => {
      cancel = wait();
      changed();
    });
  };
  let cancel = wait();
  return () => cancel();
}

/**
 * The day it is, also after a night in the background. Where the member may choose a day, the state
 * holds only what they chose: `const dia = chosen ?? today`.
 */
export const useToday = (): Dia => useSyncExternalStore(followMidnight, today);

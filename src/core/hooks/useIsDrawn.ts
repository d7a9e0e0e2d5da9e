import { useEffect, useState } from 'react';
import { appEvents } from '@/platform/appEvents';

/** Whether the component is on the screen. What may come later waits for that. */
export function useIsDrawn(): boolean {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => appEvents.whenIdle(() => setDrawn(true)), []);
  return isDrawn;
}

// iPhones break off what is under way when they suspend an app, and may try a line that died meanwhile
// for the first request after it.
import { whileMemberStays } from '@/core/session/tokens';
import { appEvents } from '@/platform/appEvents';
import { clock } from '@/platform/clock';
import { inFront } from '@/platform/inFront';
import { Dropped, Unsent } from './outcome';

/** Shortly after a return the line may still be the old one. By then the phone has a new one. */
const SETTLED = 1000;

const isAway = () => appEvents.state() === 'background';

let wasAway = false;
let returnedAt = Number.NEGATIVE_INFINITY;

appEvents.onState((state) => {
  if (state === 'active' && wasAway) returnedAt = clock.now();
  if (state !== 'inactive') wasAway = isAway();
});

/**
 * Asks once more where the member's absence has cost the answer, so that nobody comes back to a
 * failure. Only for what does no harm twice.
 */
export async function outlasting<T>(ask: () => Promise<T>): Promise<T> {
  const dropForFormer = whileMemberStays();
  const lastReturn = returnedAt;
  const hasJustReturned = Math.abs(clock.now() - lastReturn) < SETTLED;
  try {
    return await ask();
  } catch (error) {
    const isBrokenOff = hasJustReturned || isAway() || returnedAt !== lastReturn;
    // What had to come before it was asked for twice already.
    if (error instanceof Dropped || error instanceof Unsent || !isBrokenOff) throw error;
    await inFront();
    await clock.sleep(SETTLED);
    dropForFormer();
    return ask();
  }
}

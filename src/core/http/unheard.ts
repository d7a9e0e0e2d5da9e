import { everything } from '@/core/topic';
import { clock } from '@/platform/clock';
import { network } from '@/platform/network';

/** By then the back end has done what had reached it, and a line that dropped is mostly back. */
const SETTLED = 3000;

let cancel = () => {};

/**
 * Nobody heard what became of a change: whatever shows it may be old, also where it is no load of the
 * change's own topic. All of it is asked for anew, once there is a line.
 */
export function renewAll() {
  cancel();
  cancel = clock.after(SETTLED, () => {
    cancel = network.onOnline((isOnline) => {
      if (!isOnline) return;
      cancel();
      everything.changed();
    });
  });
}

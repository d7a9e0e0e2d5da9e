// Phones refuse a new window, a picker or a share sheet while a dialog is still closing. An iPhone
// opens none beside an open sheet either.
import { markScreen } from '@/core/navigation';
import { clock } from '@/platform/clock';
import { createEvent } from '@/platform/event';

let closing = 0;
const waiting = new Set<() => void>();

const gone = createEvent<[]>();
let departures = 0;

/** How often the last dialog has gone. What lay beneath it is under the finger now. */
export const dialogsGone = () => departures;
export const onDialogsGone = gone.on;

/** A dialog's window begins to close, and has gone when what this returns is called. */
export function startClosing() {
  closing += 1;
  return () => {
    closing -= 1;
    if (closing > 0) return;
    departures += 1;
    gone.emit();
    const next = [...waiting];
    waiting.clear();
    for (const run of next) run();
  };
}

/** Runs as soon as no dialog is closing. Returns what cancels it. */
export function whenNoneCloses(run: () => void) {
  if (closing === 0) run();
  else waiting.add(run);
  return () => void waiting.delete(run);
}

const FRAME = 20;

/**
 * By then the dialog knows that its owner has let go of it. A busy phone may be late with the
 * drawing that tells it so, and the second wait lets that go first.
 */
const whenTold = (next: () => void) => void clock.after(FRAME, () => void clock.after(0, next));

/** Resolves once the dialog that was just closed has gone, wherever the member is by then. */
export const dialogGone = () =>
  new Promise<void>((resolve) => whenTold(() => whenNoneCloses(resolve)));

/**
 * Goes on once the dialog that was just closed has gone, unless the member has left its screen:
 * `close(); afterDialog(() => navigation.navigate('Boletos'));`
 */
export function afterDialog(next: () => unknown) {
  const isInView = markScreen();
  whenTold(() => whenNoneCloses(() => isInView() && next()));
}

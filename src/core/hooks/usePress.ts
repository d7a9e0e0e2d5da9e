import { useRef, useState } from 'react';
import { type ApiError, attempt, isLasting, type Outcome, tell } from '@/core/http';
import { removeToast, type ToastMessage } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { useInView } from './useInView';

/** All of them also hear what the button was pressed with. */
interface Follow<Args extends unknown[], T> {
  /** Takes over what the back end has changed, wherever the member is by then. */
  taken?: (data: T, ...args: Args) => unknown;
  /** Goes on after a yes: opens or closes something. Only while this screen is in view. */
  done?: (data: T, ...args: Args) => unknown;
  /**
   * Ends a question that the back end would refuse again, mostly because what it is about has gone
   * meanwhile, wherever the member is by then.
   */
  refused?: (...args: Args) => unknown;
  /** Takes back what was changed ahead of the answer, wherever the member is by then. */
  undo?: (...args: Args) => unknown;
  /** Goes on after a failure, only while this screen is in view. True: it has shown it itself. */
  failed?: (error: ApiError, ...args: Args) => unknown;
}

/** The last failure of each service: the next try may be made on a screen that is opened anew. */
const failures = new WeakMap<object, { told: ToastMessage[]; isInView: () => boolean }>();

/**
 * What a button that sends, saves or deletes does. A second press while the first is on its way is
 * ignored; the button is busy until everything has ended; a failure that nobody showed is a toast.
 *
 * `const [save, isSaving] = usePress(putForm, { done: goBack });`
 */
export function usePress<Args extends unknown[], T>(
  call: (...args: Args) => Promise<Outcome<T>>,
  { taken, done, refused, undo, failed }: Follow<Args, T> = {},
) {
  const isInView = useInView();
  const [isBusy, setBusy] = useState(false);
  const isRunning = useRef(false);
  const complaints = useRef<ToastMessage[]>([]);

  async function run(args: Args): Promise<Outcome> {
    const outcome = await attempt(() => call(...args));
    if (outcome.ok) {
      await taken?.(outcome.data, ...args);
      if (isInView()) await done?.(outcome.data, ...args);
    } else if (!outcome.dropped) {
      if (isLasting(outcome.error)) await refused?.(...args);
      await undo?.(...args);
      const isShown = isInView() && (await failed?.(outcome.error, ...args)) === true;
      return { ...outcome, shown: outcome.shown || isShown };
    }
    return outcome;
  }

  async function press(...args: Args) {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    // What failed at the last try may be right by now.
    const last = failures.get(call);
    const left = last?.isInView() ? [] : (last?.told ?? []);
    for (const { id } of [...complaints.current, ...left]) dispatch(removeToast(id));
    const { toast: before } = getState();
    const end = await attempt(() => run(args));
    if (!end.ok) tell(end);
    // Its service may have said why beside what the client tells.
    complaints.current = end.ok ? [] : getState().toast.filter((each) => !before.includes(each));
    failures.set(call, { told: complaints.current, isInView });
    isRunning.current = false;
    setBusy(false);
  }

  return [press, isBusy] as const;
}

import { useRef, useState } from 'react';
import type { ApiError, Outcome } from '@/core/http';
import { toast } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import { outcomeFrom } from './outcomeFrom';

/** Both also hear what the button was pressed with. */
interface Follow<Args extends unknown[], T> {
  /** Runs only when the back end really took it. */
  done?: (data: T, ...args: Args) => unknown;
  failed?: (error: ApiError, ...args: Args) => unknown;
}

/**
 * What a button that sends, saves or deletes does. A second press while the first is on its way is
 * ignored; the button is busy until everything has ended, whichever way.
 *
 * `const [save, isSaving] = usePress((form) => outcomeOf(putForm, form), { done: goBack });`
 */
export function usePress<Args extends unknown[], T>(
  call: (...args: Args) => Promise<Outcome<T>>,
  { done, failed }: Follow<Args, T> = {},
) {
  const dispatch = useAppDispatch();
  const [isBusy, setBusy] = useState(false);
  const isRunning = useRef(false);

  const run = async (...args: Args) => {
    const outcome = await outcomeFrom(() => call(...args));
    if (outcome.ok) {
      await done?.(outcome.data, ...args);
    } else {
      if (!outcome.shown) dispatch(toast({ type: 'error', message: outcome.error.message }));
      await failed?.(outcome.error, ...args);
    }
  };

  const press = async (...args: Args) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    await run(...args).finally(() => {
      isRunning.current = false;
      setBusy(false);
    });
  };

  return [press, isBusy] as const;
}

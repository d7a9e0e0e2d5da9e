import { useEffect } from 'react';
import { removeToast } from '@/core/slices';
import { dispatch, getState, useAppSelector } from '@/core/store';
import { alerts } from '@/platform/alerts';
import { appEvents } from '@/platform/appEvents';
import { type Blame, Boundary } from '@/ui/Boundary';
import { AboveKeyboard } from '@/ui/kit/AboveKeyboard';
import { lazyComponent } from '@/ui/lazyComponent';

const Toaster = lazyComponent(() => import('@/ui/kit/Toaster'), 'Toaster');

export function Toasts() {
  const hasToasts = useAppSelector(({ toast }) => toast.length > 0);
  // The message that the connection is lost must not have to come over it.
  useEffect(() => appEvents.whenIdle(Toaster.preload), []);

  return (
    <AboveKeyboard>
      {hasToasts && (
        <Boundary onFail={alertInstead}>
          <Toaster />
        </Boundary>
      )}
    </AboveKeyboard>
  );
}

/** Empties the queue, so that the next toast tries anew. A toast that broke would break an alert too. */
function alertInstead(blame: Blame) {
  for (const { id, message } of getState().toast) {
    dispatch(removeToast(id));
    if (blame === 'connection') alerts.show({ message }).catch(() => {});
  }
}

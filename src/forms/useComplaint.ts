import { useEffect, useRef } from 'react';
import { say } from '@/core/say';
import { removeToast } from '@/core/slices';
import { useAppDispatch } from '@/core/store';

/**
 * Says what is wrong with a try, or nothing. What was wrong at the last may be right by now: it goes,
 * as it does with the form that it speaks of.
 */
export function useComplaint() {
  const dispatch = useAppDispatch();
  const last = useRef<string>(undefined);

  useEffect(
    () => () => {
      if (last.current) dispatch(removeToast(last.current));
    },
    [dispatch],
  );

  return (message?: string) => {
    if (last.current) dispatch(removeToast(last.current));
    last.current = message && say('error', message, { letsThrough: true });
  };
}

import { useEffect, useRef } from 'react';
import { useIsCovered } from '@/core/hooks';
import { say } from '@/core/say';
import { removeToast, type ToastType } from '@/core/slices';
import { useAppDispatch } from '@/core/store';

/**
 * Says what is wrong with a try, or nothing. What was wrong at the last may be right by now: it goes,
 * as it does with the form that it speaks of, or a page that covers it.
 */
export function useComplaint() {
  const dispatch = useAppDispatch();
  const last = useRef<string>(undefined);
  const isCovered = useIsCovered();

  useEffect(() => {
    const withdraw = () => {
      if (last.current) dispatch(removeToast(last.current));
    };
    if (isCovered) withdraw();
    return withdraw;
  }, [dispatch, isCovered]);

  return (message?: string, type: ToastType = 'error') => {
    if (last.current) dispatch(removeToast(last.current));
    last.current = message && say(type, message, { letsThrough: true });
  };
}

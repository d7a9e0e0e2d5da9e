import { useRef } from 'react';

/** For a choice that leads on: gives what closes a dialog, and its `onModalHide`, which goes on. */
export function useAfterHide(close: () => void) {
  const next = useRef<() => void>(undefined);

  function closeAnd(action: () => void) {
    next.current = action;
    close();
  }

  function onModalHide() {
    const action = next.current;
    next.current = undefined;
    action?.();
  }

  return [closeAnd, onModalHide] as const;
}

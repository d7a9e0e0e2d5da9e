import { createContext, type RefObject, useLayoutEffect, useRef, useState } from 'react';

/**
 * What was entered in the forms of a dialog. Its content goes while a page covers it, such as that
 * of a tapped notification, and is to find its entries on the way back. A form that gives way to
 * another one in the open dialog leaves nothing behind: that one is about something else.
 */
export interface DialogEntries {
  /** By the form that left them. */
  left: Map<string, unknown>;
  isOpen: RefObject<boolean>;
}

export const Entries = createContext<DialogEntries | undefined>(undefined);

export function useDialogEntries(open: boolean): DialogEntries {
  const [left] = useState(() => new Map<string, unknown>());
  const isOpen = useRef(open);
  useLayoutEffect(() => {
    isOpen.current = open;
  }, [open]);
  const [entries] = useState({ left, isOpen });
  return entries;
}

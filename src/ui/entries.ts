import { createContext } from 'react';

/**
 * What was entered in the forms of a dialog. Its content goes while a page covers it, such as that
 * of a tapped notification, and is to find its entries on the way back. A form that gives way to
 * another one in the open dialog leaves nothing behind: that one is about something else.
 */
export function createEntries() {
  const left = new Map<string, unknown>();
  let isOpen = false;
  return {
    setOpen(now: boolean) {
      isOpen = now;
    },
    /** What a form has left, by its name. */
    of: (form: string) => left.get(form),
    forget: (form: string) => void left.delete(form),
    leave(form: string, entered: unknown) {
      if (!isOpen) left.set(form, entered);
    },
    clear: () => left.clear(),
  };
}

export const Entries = createContext<ReturnType<typeof createEntries> | undefined>(undefined);

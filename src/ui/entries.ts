import { createContext } from 'react';

/**
 * What was entered in the forms of a dialog. Its content goes while a page covers it, such as that
 * of a tapped notification, and is to find its entries on the way back.
 */
export const Entries = createContext<Map<string, unknown> | undefined>(undefined);

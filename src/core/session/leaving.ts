import { fromPhone } from '@/platform/phoneError';
import { storage } from '@/platform/storage';

const NOTE = 'signing-out';

/** It matters only where a sign-out failed, and holds up neither that nor the app's opening longer. */
const PATIENCE = 1000;

/**
 * Noted from the first step of a sign-out until nothing of the member is left on the phone. A start
 * that finds the note finishes the sign-out before it shows anything. It lies in the other storage,
 * for it is needed when the secure one keeps what it was to forget.
 */
export const leaving = {
  begin: () => fromPhone(() => storage.set(NOTE, 'true'), PATIENCE).catch(() => {}),
  end: () => storage.remove(NOTE).catch(() => {}),
  isUnfinished: () =>
    fromPhone(() => storage.get(NOTE), PATIENCE).then(
      (note) => note !== undefined,
      () => false,
    ),
};

import { fromPhone } from '@/platform/phoneError';
import { storage } from '@/platform/storage';

const NOTE = 'signed-in';

/** The app opens without an answer after that. */
const PATIENCE = 1000;

/**
 * Whether a start will probably find a session: known at once, while the tokens have yet to be
 * decrypted. It opens nothing; the code of the first screen is loaded by it.
 */
export const memberExpected = {
  yes: () => storage.set(NOTE, 'true').catch(() => {}),
  no: () => storage.remove(NOTE).catch(() => {}),
  test: () =>
    fromPhone(() => storage.get(NOTE), PATIENCE).then(
      (note) => note !== undefined,
      () => false,
    ),
};

import { storage } from '@/platform/storage';

const NOTE = 'signed-in';

/**
 * Whether a start will probably find a session: known at once, while the tokens have yet to be
 * decrypted. It opens nothing; the code of the first screen is loaded by it.
 */
export const memberExpected = {
  yes: () => storage.set(NOTE, 'true').catch(() => {}),
  no: () => storage.remove(NOTE).catch(() => {}),
  test: () =>
    storage.get(NOTE).then(
      (note) => note !== undefined,
      () => false,
    ),
};

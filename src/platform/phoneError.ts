import { clock } from '@/platform/clock';

export type PhoneErrorCode = 'denied' | 'unavailable' | 'timeout' | 'refused' | 'failed';

/** The one way in which the phone fails. Its message never holds a secret. */
export class PhoneError extends Error {
  override name = 'PhoneError';

  constructor(
    readonly code: PhoneErrorCode,
    message: string = code,
  ) {
    super(message);
  }
}

const PHONE_TIMEOUT = 10_000;

/** Waits for the phone alone: ends after ten seconds, and a late answer is dropped. */
export function fromPhone<T>(ask: () => T | Promise<T>, ms = PHONE_TIMEOUT): Promise<T> {
  return new Promise((resolve, reject) => {
    const cancel = clock.after(ms, () => reject(new PhoneError('timeout')));
    fromMember(ask).then(resolve, reject).finally(cancel);
  });
}

/** Waits as long as it takes: for the member, a transfer or a device nearby. */
export async function fromMember<T>(ask: () => T | Promise<T>): Promise<T> {
  try {
    return await ask();
  } catch (error) {
    if (error instanceof PhoneError) throw error;
    throw new PhoneError('failed', error instanceof Error ? error.message : undefined);
  }
}

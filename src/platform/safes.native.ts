import { device } from '@/platform/device';

/**
 * After an update of the system some Androids refuse what they hold in a safe, for months or for good.
 * So there are others: what is new lies in the first that takes it, and the former stays, for it may
 * open again. An iPhone needs none but the first.
 */
export const safesOf = <Safe>(safes: readonly Safe[]) =>
  device.os === 'android' ? safes : safes.slice(0, 1);

/** Uses the first safe that takes part. What `isAnswer` counts as one is no refusal, and ends it. */
export async function inFirstOf<Safe, T>(
  safes: readonly Safe[],
  use: (safe: Safe) => Promise<T>,
  isAnswer = (_error: Error) => false,
): Promise<T> {
  let refusal: unknown;
  for (const safe of safesOf(safes)) {
    try {
      return await use(safe);
    } catch (error) {
      if (isAnswer(error as Error)) throw error;
      refusal = error;
    }
  }
  throw refusal;
}

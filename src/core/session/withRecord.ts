import type { Outcome } from '@/core/http';
import { reloadRecord } from './signIn';

/** A change of the member's cards goes on until their record has followed it. */
export async function withRecord<T>(change: Promise<Outcome<T>>) {
  const outcome = await change;
  if (outcome.ok) await reloadRecord({ quiet: true });
  return outcome;
}

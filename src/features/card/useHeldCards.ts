import { useLoad } from '@/core/hooks';
import { reloadRecord } from '@/core/session';
import { useAppSelector } from '@/core/store';
import type { Topics } from '@/core/topic';

/**
 * Keeps the store up to date on which cards the member holds: others let them see theirs, and
 * withdraw that, at any time. Those that are known show meanwhile.
 */
export function useHeldCards(of?: Topics) {
  const seen = useAppSelector(({ beneficiario }) => beneficiario);
  // Nobody is signed in who sees a card by its access code alone.
  const { error, isLoading, reload } = useLoad(reloadRecord, seen.usuario && [], {
    of,
    seen,
    isShared: true,
  });
  return { error, isLoading, reload };
}

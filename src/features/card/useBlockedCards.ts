import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { usePermission } from '@/core/permissions';
import { blockings, loadBlockedCards } from './unblock/loadBlockedCards';

/** Keeps the store up to date on which cards are blocked, for a member who may unblock them. */
export function useBlockedCards({ isWanted = true, quiet = false } = {}) {
  const isDue = usePermission(F.PAGE_DESBLOQUEIO_CARTAO) && isWanted;
  useLoad(loadBlockedCards, isDue && [quiet], { of: blockings });
}

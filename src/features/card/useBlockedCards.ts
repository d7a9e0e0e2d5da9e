import { useEffect } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { usePermission } from '@/core/permissions';
import { loadBlockedCards } from './unblock/loadBlockedCards';

/** Notes in the store which cards are blocked, for a member who may unblock them. */
export function useBlockedCards({ isWanted = true, quiet = false } = {}) {
  const isDue = usePermission(F.PAGE_DESBLOQUEIO_CARTAO) && isWanted;
  useEffect(() => {
    if (isDue) void loadBlockedCards(quiet);
  }, [isDue, quiet]);
}

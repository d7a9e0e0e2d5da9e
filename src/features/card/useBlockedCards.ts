import { useEffect } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { usePermission } from '@/core/permissions';
import { useAppDispatch } from '@/core/store';
import { setCartoesBloqueados } from './slice';
import { getListaCartaoBloqueado } from './unblock/services';

/** Notes in the store which cards are blocked, for a member who may unblock them. */
export function useBlockedCards({ isWanted = true, quiet = false } = {}) {
  const dispatch = useAppDispatch();
  const isDue = usePermission(F.PAGE_DESBLOQUEIO_CARTAO) && isWanted;
  useEffect(() => {
    if (!isDue) return;
    void getListaCartaoBloqueado(quiet).then((outcome) => {
      if (outcome.ok)
        dispatch(setCartoesBloqueados(outcome.data.map(({ numero }) => numero ?? '')));
    });
  }, [isDue, quiet, dispatch]);
}

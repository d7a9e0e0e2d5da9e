import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useIsDrawn, useLoad } from '@/core/hooks';
import { usePermission } from '@/core/permissions';
import { usos } from '../topics';
import { refreshBadge } from './refreshBadge';

/** Counts the plan-use notices for the menu, once the home has opened. Draws nothing. */
export function NotificacaoUsoPlanoBadge() {
  const isAllowed = usePermission(FUNCIONALIDADES.PAGE_NOTIFICACOES_PLANO);
  const isCalm = useIsDrawn();
  useLoad(refreshBadge, isCalm && isAllowed && [], { of: usos });
  return null;
}

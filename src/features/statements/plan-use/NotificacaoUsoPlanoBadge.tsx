import { useEffect } from 'react';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { hasPermission } from '@/core/permissions';
import { appEvents } from '@/platform/appEvents';
import { refreshBadge } from './refreshBadge';

const { PAGE_NOTIFICACOES_PLANO } = FUNCIONALIDADES;

/** Counts the plan-use notices for the menu, once the home has opened. Draws nothing. */
export function NotificacaoUsoPlanoBadge() {
  useEffect(
    () => (hasPermission(PAGE_NOTIFICACOES_PLANO) ? appEvents.whenIdle(refreshBadge) : undefined),
    [],
  );
  return null;
}

import { useEffect, useState } from 'react';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { usePermission } from '@/core/permissions';
import { appEvents } from '@/platform/appEvents';
import { usos } from '../topics';
import { refreshBadge } from './refreshBadge';

/** Counts the plan-use notices for the menu, once the home has opened. Draws nothing. */
export function NotificacaoUsoPlanoBadge() {
  const isAllowed = usePermission(FUNCIONALIDADES.PAGE_NOTIFICACOES_PLANO);
  const [isCalm, setCalm] = useState(false);
  useEffect(() => appEvents.whenIdle(() => setCalm(true)), []);
  useLoad(refreshBadge, isCalm && isAllowed && [], { of: usos });
  return null;
}

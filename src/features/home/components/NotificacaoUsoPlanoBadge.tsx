/*
 * Puts a count from the service into the badge state under the feature's own code, which is where
 * the menu's counters look for it.
 */
import { useEffect } from 'react';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { hasPermission } from '@/core/permissions';
import { setBadge } from '@/core/slices';
import { dispatch } from '@/core/store';
import { appEvents } from '@/platform/appEvents';
import { getContador } from '../services';

const { PAGE_NOTIFICACOES_PLANO } = FUNCIONALIDADES;

async function count() {
  const answer = await getContador();
  // An answer that isn't ok leaves the badge state as it was.
  if (answer.ok) dispatch(setBadge({ [PAGE_NOTIFICACOES_PLANO]: answer.data.quantidade }));
}

/** Counts the plan-use notices for the menu, once the home has opened. Draws nothing. */
export function NotificacaoUsoPlanoBadge() {
  useEffect(
    () => (hasPermission(PAGE_NOTIFICACOES_PLANO) ? appEvents.whenIdle(count) : undefined),
    [],
  );
  return null;
}

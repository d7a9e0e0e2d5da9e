import { useEffect } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { hasPermission } from '@/core/permissions';
import { appEvents } from '@/platform/appEvents';
import { countUnread } from './unread';

/** Counts the unread news for the menu, once the home has opened. Draws nothing. */
export function NoticiaHome() {
  useEffect(
    () => (hasPermission(F.PAGE_NOTICIA) ? appEvents.whenIdle(countUnread) : undefined),
    [],
  );
  return null;
}

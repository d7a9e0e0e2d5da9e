import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { setBadge } from '@/core/slices';
import { dispatch, useAppSelector } from '@/core/store';
import { getQuantidadeNotificacoesNaoLidas } from './services';
import { notificacoes } from './topics';

/** Kept in the store: bell and menu show the last count until the next one has come. */
async function count() {
  const unread = await getQuantidadeNotificacoesNaoLidas();
  if (unread.ok) dispatch(setBadge({ [F.PAGE_NOTIFICACOES]: unread.data.quantidade ?? 0 }));
  return unread;
}

/** How many notifications are unread, counted when it is first shown and after each change. */
export function useUnreadCount() {
  useLoad(count, [], { of: notificacoes });
  return useAppSelector(({ badge }) => Number(badge[F.PAGE_NOTIFICACOES]) || 0);
}

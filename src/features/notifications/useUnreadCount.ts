import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { setBadge } from '@/core/slices';
import { dispatch, useAppSelector } from '@/core/store';
import { getQuantidadeNotificacoesNaoLidas } from './services';
import { notificacoes } from './topics';

/** A reading that begins meanwhile ends first: this count, which knows nothing of it, is dropped. */
async function count() {
  const unread = await getQuantidadeNotificacoesNaoLidas();
  await notificacoes.settled();
  return unread;
}

/** How many notifications are unread, counted when it is first shown and after each change. */
export function useUnreadCount() {
  useLoad(count, [], {
    of: notificacoes,
    // Bell and menu show the last count until the next one has come.
    save: ({ quantidade }) => dispatch(setBadge({ [F.PAGE_NOTIFICACOES]: quantidade ?? 0 })),
  });
  return useAppSelector(({ badge }) => Number(badge[F.PAGE_NOTIFICACOES]) || 0);
}

import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { setBadge } from '@/core/slices';
import { dispatch } from '@/core/store';
import { getQuantidadeNotificacoesNaoLidas } from './services';

/** Puts the number of unread notifications where bell and menu read it. */
export async function countUnread() {
  const unread = await getQuantidadeNotificacoesNaoLidas();
  if (unread.ok) dispatch(setBadge({ [F.PAGE_NOTIFICACOES]: unread.data.quantidade ?? 0 }));
}

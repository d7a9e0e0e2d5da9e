import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { setBadge } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { getCountNaoLidas } from './services';

/** Puts the number of unread news where the menu reads it. */
export const showUnread = (count: number) => dispatch(setBadge({ [F.PAGE_NOTICIA]: count }));

export async function countUnread() {
  const singular = getState().beneficiario.singular?.codigo;
  if (!singular) return;
  const unread = await getCountNaoLidas(singular);
  if (unread.ok) showUnread(unread.data.quantidade ?? 0);
}

import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useIsDrawn, useLoad } from '@/core/hooks';
import { usePermission } from '@/core/permissions';
import { setBadge, useSingular } from '@/core/slices';
import { dispatch } from '@/core/store';
import { noticias } from '../topics';
import { getCountNaoLidas } from './services';

/** Kept in the store, where the menu reads it. */
async function count(singular: string) {
  const unread = await getCountNaoLidas(singular);
  if (unread.ok) dispatch(setBadge({ [F.PAGE_NOTICIA]: unread.data.quantidade ?? 0 }));
  return unread;
}

/** Counts the unread news for the menu, once the home has opened. Draws nothing. */
export function NoticiaHome() {
  const singular = useSingular()?.codigo;
  const isAllowed = usePermission(F.PAGE_NOTICIA);
  const isReady = useIsDrawn();

  useLoad(count, isReady && isAllowed && singular && [singular], { of: noticias });
  return null;
}

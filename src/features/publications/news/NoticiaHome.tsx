import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useIsDrawn, useLoad } from '@/core/hooks';
import { intoStore } from '@/core/http';
import { usePermission } from '@/core/permissions';
import { setBadge, useSingular } from '@/core/slices';
import { noticias } from '../topics';
import { getCountNaoLidas } from './services';

/** Kept in the store, where the menu reads it. */
const count = intoStore(getCountNaoLidas, ({ quantidade }) =>
  setBadge({ [F.PAGE_NOTICIA]: quantidade ?? 0 }),
);

/** Counts the unread news for the menu, once the home has opened. Draws nothing. */
export function NoticiaHome() {
  const singular = useSingular()?.codigo;
  const isAllowed = usePermission(F.PAGE_NOTICIA);
  const isReady = useIsDrawn();

  useLoad(count, isReady && isAllowed && singular && [singular], { of: noticias });
  return null;
}

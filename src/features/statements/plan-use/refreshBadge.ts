import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { intoStore } from '@/core/http';
import { setBadge } from '@/core/slices';
import { getContador } from './services';

/** A count that fails leaves the last one on the menu. */
export const refreshBadge = intoStore(getContador, ({ quantidade }) =>
  setBadge({ [FUNCIONALIDADES.PAGE_NOTIFICACOES_PLANO]: quantidade }),
);

import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { setBadge } from '@/core/slices';
import { dispatch } from '@/core/store';
import { getContador } from './services';

/** A count that fails leaves the last one on the menu. */
export async function refreshBadge() {
  const answer = await getContador();
  if (answer.ok)
    dispatch(setBadge({ [FUNCIONALIDADES.PAGE_NOTIFICACOES_PLANO]: answer.data.quantidade }));
  return answer;
}

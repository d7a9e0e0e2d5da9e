import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { hasPermission } from '@/core/permissions';
import { setBadge } from '@/core/slices';
import { dispatch, useAppSelector } from '@/core/store';
import { getQuantidadeSolicitacoesComPendencia } from '../releases/services';

const {
  PAGE_SOLICITACOES,
  FUNC_SOLICITACOES_BOX_HOME: NOTICE,
  FUNC_SOLICITACOES_BADGE_HOME: MENU_BADGE,
} = FUNCIONALIDADES;

const isCounted = (token?: string) =>
  hasPermission(PAGE_SOLICITACOES, true, token) &&
  [NOTICE, MENU_BADGE].some((code) => hasPermission(code, true, token));

async function load() {
  if (!isCounted()) return;
  const answer = await getQuantidadeSolicitacoesComPendencia();
  if (!answer.ok) return;
  const count = answer.data.quantidadeSolicitacoesComPendencia ?? 0;
  dispatch(
    setBadge({
      [NOTICE]: hasPermission(NOTICE) ? count : 0,
      [PAGE_SOLICITACOES]: hasPermission(MENU_BADGE) ? count : 0,
    }),
  );
}

/** The requests that wait for the member. `load` counts them anew, for the home and the menu. */
export function useSolicitacoesComPendencia() {
  const permissao = useAppSelector(({ auth }) => isCounted(auth.accessToken));
  const quantidade = useAppSelector(({ badge }) => Number(badge[NOTICE]) || 0);
  return { permissao, quantidade, load };
}

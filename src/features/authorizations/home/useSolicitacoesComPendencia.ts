import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { intoStore } from '@/core/http';
import { hasPermission } from '@/core/permissions';
import { setBadge } from '@/core/slices';
import { useAppSelector } from '@/core/store';
import { getQuantidadeSolicitacoesComPendencia } from '../releases/services';
import { guias } from '../topics';

const {
  PAGE_SOLICITACOES,
  FUNC_SOLICITACOES_BOX_HOME: NOTICE,
  FUNC_SOLICITACOES_BADGE_HOME: MENU_BADGE,
} = FUNCIONALIDADES;

const isCounted = (token?: string) =>
  hasPermission(PAGE_SOLICITACOES, true, token) &&
  [NOTICE, MENU_BADGE].some((code) => hasPermission(code, true, token));

/** Kept in the store: the home and the menu show the last count until the next one has come. */
const load = intoStore(
  getQuantidadeSolicitacoesComPendencia,
  ({ quantidadeSolicitacoesComPendencia: count }) =>
    setBadge({
      [NOTICE]: hasPermission(NOTICE) ? (count ?? 0) : 0,
      [PAGE_SOLICITACOES]: hasPermission(MENU_BADGE) ? (count ?? 0) : 0,
    }),
);

/**
 * The requests that wait for the member, counted once `isReady` and after each change. That there are
 * some is said by this count alone, and not by the last one.
 */
export function useSolicitacoesComPendencia(isReady = true) {
  const permissao = useAppSelector(({ auth }) => isCounted(auth.accessToken));
  const quantidade = useAppSelector(({ badge }) => Number(badge[NOTICE]) || 0);
  const { data, reload } = useLoad(load, permissao && isReady && [], { of: guias });
  const hasSome = Boolean(data?.quantidadeSolicitacoesComPendencia);
  return { permissao, quantidade, hasSome, reload };
}

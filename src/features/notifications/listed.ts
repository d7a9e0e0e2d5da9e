import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Loaded } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import {
  convertAndNavigateToPage,
  convertFuncionalidadePage,
  convertFuncionalidadePermissao,
} from '@/core/navigation/pages';
import { hasPermission } from '@/core/permissions';
import { decreaseBadge } from '@/core/slices';
import { dispatch, getState } from '@/core/store';
import { tiposLeitura } from '@/features/publications';
import { type NotificacaoPush, setNotificacaoLida } from './services';

const FOR_EVERYBODY = ['NOTIFICACAO', 'AVISO_TROCA_SENHA'];

export const idOf = ({ id, idNotificacao }: NotificacaoPush) => id ?? idNotificacao;

/** A member is not shown what is about a feature that they don't have. */
export function isListed({ funcionalidadePush: code }: NotificacaoPush) {
  if (!code || FOR_EVERYBODY.includes(code)) return true;
  if (code === 'CONFIRMACAO_IDENTIDADE')
    return getState().beneficiario.singular?.verificacaoReconhecimentoFacial === true;
  const permission = convertFuncionalidadePermissao(code);
  return permission !== undefined && hasPermission(permission);
}

/** The name of the page that a notification opens; a plain notice opens none. */
export const pageOf = (item: NotificacaoPush) => convertFuncionalidadePage(item.funcionalidadePush);

const LETTERS = ['CartaInadimplenciaPage', 'CartaPermanenciaPage', 'CartaReajustePage'];

function paramsFor(page: string, item: NotificacaoPush) {
  const { params, titulo } = item;
  if (LETTERS.includes(page)) return { ...params, titulo };
  if (page === 'CampanhaPage') return { ...params, tipoLeitura: tiposLeitura.notificacaoPush };
  return page === 'NotificacaoPage' ? { ...item, ...params } : { ...params };
}

/** Opens a notification of the list. It counts as read at once: nobody waits for the back end. */
export function useOpenListed(update: Loaded<NotificacaoPush[]>['update']) {
  const navigation = useNavigation();

  return (item: NotificacaoPush) => {
    const page = pageOf(item);
    const id = idOf(item);
    if (!page) return;
    if (id != null) void setNotificacaoLida(id);
    convertAndNavigateToPage(navigation, page, paramsFor(page, item));
    if (item.lida) return;
    update((rows) => rows.map((row) => (row === item ? { ...row, lida: true } : row)));
    dispatch(decreaseBadge(F.PAGE_NOTIFICACOES));
  };
}

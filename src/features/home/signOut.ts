import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { storage } from '@/platform/storage';

/** When a pop-up was last put off. */
const IGNORED = 'IGNORE_MODAL_';
export const STORAGE_ITEM_NPS = IGNORED + FUNCIONALIDADES.FUNC_AVALIAR_NPS;
export const STORAGE_ITEM = IGNORED + FUNCIONALIDADES.FUNC_NOTIFICACOES_PLANO_HOME;

export const limparNpsIgnore = () => storage.remove(STORAGE_ITEM_NPS);
export const limparIgnore = () => storage.remove(STORAGE_ITEM);
export const limparStoragePermissaoAcesso = () =>
  storage.remove('IGNORE_MODAL_PERM_ACESSO', 'IGNORE_MODAL_PERM_ACESSO_QTD');

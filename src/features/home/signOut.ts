import { ONESIGNAL_APP_ID } from '@/core/config';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';

/** When a pop-up was last put off. */
const IGNORED = 'IGNORE_MODAL_';
export const STORAGE_ITEM_NPS = IGNORED + FUNCIONALIDADES.FUNC_AVALIAR_NPS;
export const STORAGE_ITEM = IGNORED + FUNCIONALIDADES.FUNC_NOTIFICACOES_PLANO_HOME;

export function logoutOnesignal() {
  // A sign-out that was cut short is finished at the next start, before anybody signs in.
  push.start(ONESIGNAL_APP_ID);
  return push.signOut();
}

export const limparNpsIgnore = () => storage.remove(STORAGE_ITEM_NPS);
export const limparIgnore = () => storage.remove(STORAGE_ITEM);
export const limparStoragePermissaoAcesso = () =>
  storage.remove('IGNORE_MODAL_PERM_ACESSO', 'IGNORE_MODAL_PERM_ACESSO_QTD');

import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { isOver, pauseKey, putOff } from '@/core/util/pauses';
import { storage } from '@/platform/storage';

const STORAGE_ITEM = pauseKey(FUNCIONALIDADES.FUNC_NOTIFICACOES_PLANO_HOME);
const INTERVAL_DAYS = 30;

export const canShowModal = () => isOver(STORAGE_ITEM, INTERVAL_DAYS);
export const ignoreModal = () => putOff(STORAGE_ITEM);
export const limparIgnore = () => storage.remove(STORAGE_ITEM);

import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { isOver, pauseKey, putOff } from '@/core/util/pauses';
import { storage } from '@/platform/storage';

export const STORAGE_ITEM_NPS = pauseKey(FUNCIONALIDADES.FUNC_AVALIAR_NPS);
const LAST_REFUSAL = pauseKey('PERM_ACESSO');
const REFUSALS = pauseKey('PERM_ACESSO_QTD');

/** Of the survey. */
const INTERVAL_DAYS = 10;

export const canShowNpsModal = () => isOver(STORAGE_ITEM_NPS, INTERVAL_DAYS);
export const ignoreNpsModal = () => putOff(STORAGE_ITEM_NPS);
export const limparNpsIgnore = () => storage.remove(STORAGE_ITEM_NPS);

const getQuantidadeAbertura = async () => Number(await storage.get(REFUSALS)) || 0;

/** The cooperative says for how many days a refusal holds, and after how many it holds for good. */
export const mayAskConsentAgain = async (days: number, times: number) =>
  (await isOver(LAST_REFUSAL, days)) && (await getQuantidadeAbertura()) < times;

export async function ignoreModalPermissaoAcesso() {
  await putOff(LAST_REFUSAL);
  await storage.set(REFUSALS, String((await getQuantidadeAbertura()) + 1));
}

export const limparStoragePermissaoAcesso = () => storage.remove(LAST_REFUSAL, REFUSALS);

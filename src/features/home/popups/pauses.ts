// For how long a pop-up stays away once the member has put it off.
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { clock } from '@/platform/clock';
import { storage } from '@/platform/storage';

const IGNORED = 'IGNORE_MODAL_';
export const STORAGE_ITEM_NPS = IGNORED + FUNCIONALIDADES.FUNC_AVALIAR_NPS;
export const STORAGE_ITEM = IGNORED + FUNCIONALIDADES.FUNC_NOTIFICACOES_PLANO_HOME;
const LAST_REFUSAL = `${IGNORED}PERM_ACESSO`;
const REFUSALS = `${IGNORED}PERM_ACESSO_QTD`;

const INTERVAL_DAYS = { survey: 10, planUse: 30 };

const MINUTE = 60 * 1000;
const DAY = 24 * 60 * MINUTE;

/** As the clock on the wall read: a change to summer time shortens no pause. */
const onTheWall = (date: Date) => date.getTime() - date.getTimezoneOffset() * MINUTE;

const putOff = (key: string) => storage.set(key, clock.date().toISOString());

async function isOver(key: string, days: number) {
  const since = Date.parse((await storage.get(key)) ?? '');
  return Number.isNaN(since) || onTheWall(clock.date()) - onTheWall(new Date(since)) >= days * DAY;
}

export const canShowNpsModal = () => isOver(STORAGE_ITEM_NPS, INTERVAL_DAYS.survey);
export const ignoreNpsModal = () => putOff(STORAGE_ITEM_NPS);
export const limparNpsIgnore = () => storage.remove(STORAGE_ITEM_NPS);

export const canShowModal = () => isOver(STORAGE_ITEM, INTERVAL_DAYS.planUse);
export const limparIgnore = () => storage.remove(STORAGE_ITEM);

const getQuantidadeAbertura = async () => Number(await storage.get(REFUSALS)) || 0;

/** The cooperative says for how many days a refusal holds, and after how many it holds for good. */
export const mayAskConsentAgain = async (days: number, times: number) =>
  (await isOver(LAST_REFUSAL, days)) && (await getQuantidadeAbertura()) < times;

export async function ignoreModalPermissaoAcesso() {
  await putOff(LAST_REFUSAL);
  await storage.set(REFUSALS, String((await getQuantidadeAbertura()) + 1));
}

export const limparStoragePermissaoAcesso = () => storage.remove(LAST_REFUSAL, REFUSALS);

import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { hasPermission } from '@/core/permissions';
import { clock } from '@/platform/clock';
import { storage } from '@/platform/storage';
import { permissaoAvaliar } from './services';

/** For how many days the question stays away once it was put off. */
export const INTERVAL_DAYS = 7;

const PUT_OFF = 'REVIEW_PROMPT_DISMISS';
const DAY = 24 * 60 * 60 * 1000;

export const putOff = () => storage.set(PUT_OFF, clock.date().toISOString());

/** Members are asked only about what they have used, and never twice in a week. */
export async function mayAsk(funcionalidade: string): Promise<boolean> {
  if (!hasPermission(F.PAGE_FEEDBACK)) return false;
  if ((await storage.get(`REVIEW_PERMISSION_${funcionalidade}`)) !== 'true') return false;

  const lastTime = Date.parse((await storage.get(PUT_OFF)) ?? '');
  if ((clock.now() - lastTime) / DAY < INTERVAL_DAYS) return false;

  const answer = await permissaoAvaliar(funcionalidade);
  return answer?.ok === true;
}

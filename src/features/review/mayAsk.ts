import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { hasPermission } from '@/core/permissions';
import { lastPutOff, wasUsed } from '@/core/reviews';
import { DAY } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import { permissaoAvaliar } from './services';

/** For how many days the question stays away once it was put off. */
export const INTERVAL_DAYS = 7;

/** Members are asked only about what they have used, and never twice in a week. */
export async function mayAsk(funcionalidade: string): Promise<boolean> {
  if (!hasPermission(F.PAGE_FEEDBACK) || !(await wasUsed(funcionalidade))) return false;
  if ((clock.now() - (await lastPutOff())) / DAY < INTERVAL_DAYS) return false;

  return (await permissaoAvaliar(funcionalidade)).ok;
}

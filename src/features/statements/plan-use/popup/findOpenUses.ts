import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { hasPermission } from '@/core/permissions';
import { actionsOf } from '../notificacao';
import { getHistoricoHome } from '../services';
import { canShowModal } from './pause';

/** The cards of the home's pop-up: uses that this member can answer. Nothing when no list came. */
export async function findOpenUses() {
  if (!hasPermission(F.FUNC_NOTIFICACOES_PLANO_HOME) || !(await canShowModal())) return;
  const answer = await getHistoricoHome();
  if (!answer.ok) return;
  const hasRightToRate = hasPermission(F.FUNC_NOTIFICACOES_PLANO_AVALIAR);
  return answer.data?.filter((each) => actionsOf(each, hasRightToRate).hasAny);
}

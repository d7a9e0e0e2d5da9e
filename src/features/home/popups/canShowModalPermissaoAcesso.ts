import { getState } from '@/core/store';
import { parseJson } from '@/core/util/json';
import { acessoDependenteOf } from '@/features/profile';
import { mayAskConsentAgain } from './pauses';

/** Only a holder whose setting plainly says no is asked, and only where the cooperative wants it. */
export async function canShowModalPermissaoAcesso() {
  const { beneficiario } = getState();
  const { singular } = beneficiario;
  const isOff = parseJson(String(acessoDependenteOf(beneficiario)?.valor)) === false;
  if (!isOff || !singular?.exibeModalTitularCartDepend) return false;

  const { qtdDiasExibirModalApp: days, qtdVezesNaoExbirModalApp: times } = singular;
  return days && times ? mayAskConsentAgain(days, times) : false;
}

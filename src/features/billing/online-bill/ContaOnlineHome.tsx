import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useIsDrawn, useLoad } from '@/core/hooks';
import { usePermission } from '@/core/permissions';
import { useUsuario } from '@/core/slices';
import { contaOnline } from '../topics';
import { loadSignUp } from './signUp';

/** Finds out whether the menu marks "Conta Online", once the home has opened. Draws nothing. */
export function ContaOnlineHome() {
  const cartao = useUsuario()?.cartao;
  const isAllowed = usePermission(F.PAGE_BOLETO_ELETRONICO);
  const isCalm = useIsDrawn();
  useLoad(loadSignUp, isCalm && isAllowed && cartao && [cartao, true], { of: contaOnline });
  return null;
}

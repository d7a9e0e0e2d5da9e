import { useEffect } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { hasPermission } from '@/core/permissions';
import { useAppSelector } from '@/core/store';
import { appEvents } from '@/platform/appEvents';
import { loadSignUp } from './signUp';

/** Finds out whether the menu marks "Conta Online", once the home has opened. Draws nothing. */
export function ContaOnlineHome() {
  const cartao = useAppSelector(({ beneficiario }) => beneficiario.usuario?.cartao);

  useEffect(() => {
    if (!cartao || !hasPermission(F.PAGE_BOLETO_ELETRONICO)) return;
    return appEvents.whenIdle(() => loadSignUp(cartao, true));
  }, [cartao]);

  return null;
}

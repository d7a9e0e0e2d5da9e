import { useEffect, useState } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Cartao } from '@/core/member';
import { usePermission } from '@/core/permissions';
import { useAppSelector } from '@/core/store';
import { network } from '@/platform/network';
import { isValid } from './fetchToken';

export function useTokenCartao() {
  const tokens = useAppSelector(({ cartaoVirtual }) => cartaoVirtual.token);
  /** Whether a token asks for a face check, as long as the phone is online. */
  const permissao = usePermission(F.FUNC_CARTAO_VIRTUAL_TOKEN_POSITIVACAO);

  /** The card's token, if it has one that still holds. */
  const getToken = ({ numero }: Pick<Cartao, 'numero'>) => {
    const token = tokens[numero];
    return isValid(token) ? token : undefined;
  };

  return { permissao, getToken, isInternetReachable: useInternetReachable() };
}

/** Nothing until the phone has given a definite answer. */
function useInternetReachable() {
  const [isReachable, setReachable] = useState<boolean>();
  useEffect(() => network.onOnline(setReachable), []);
  return isReachable;
}

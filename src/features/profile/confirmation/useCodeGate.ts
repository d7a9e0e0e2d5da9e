import { useEffect, useEffectEvent, useRef } from 'react';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { useSingular } from '@/core/slices';
import { getState, useAppSelector } from '@/core/store';

/**
 * Sends a change of the login, where the cooperative asks for it only after the member has proved
 * a contact channel: the change is held meanwhile, and sent as soon as that has happened.
 */
export function useCodeGate<Change>(send: (change: Change) => unknown, isAllowed = true) {
  const navigation = useNavigation();
  const singular = useSingular();
  const isConfirmed = useAppSelector(({ confirmacaoDados }) => confirmacaoDados);
  const needsCode = usePermission(FUNCIONALIDADES.FUNC_CONFIRMACAO_ALTERACAO_EMAIL_SENHA);
  const held = useRef<Change>(undefined);

  const sendHeld = useEffectEvent(() => {
    const change = held.current;
    held.current = undefined;
    if (change) send(change);
  });
  useEffect(() => {
    if (isConfirmed) sendHeld();
  }, [isConfirmed]);

  // Who comes back unconfirmed has given the change up, even if their code is accepted after all.
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (!getState().confirmacaoDados) held.current = undefined;
      }),
    [navigation],
  );

  const sendsCodes = singular?.verificacaoEmailOperadora || singular?.verificacaoPorSMS;
  const isClosed = isAllowed && !isConfirmed && sendsCodes && needsCode;

  return (change: Change) => {
    if (!isClosed) return send(change);
    held.current = change;
    navigation.navigate('ConfirmarDadosOperadora', {
      screen: 'ConfirmarDadosOperadora',
      params: { logoutOnBackPress: false },
    });
  };
}

import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { useSingular } from '@/core/slices';
import { getState, useAppSelector } from '@/core/store';

/** The screens whose change waits for a code, the latest last: a code is for that one alone. */
const waiting = new Set<RefObject<unknown>>();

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
    if ([...waiting].at(-1) !== held) return;
    waiting.clear();
    if (held.current) send(held.current);
  });
  useEffect(() => {
    if (isConfirmed) sendHeld();
  }, [isConfirmed]);

  // Who comes back unconfirmed has given the change up, even if their code is accepted after all.
  useEffect(() => {
    const stop = navigation.addListener('focus', () => {
      if (!getState().confirmacaoDados) waiting.delete(held);
    });
    return () => {
      stop();
      waiting.delete(held);
    };
  }, [navigation]);

  const sendsCodes = singular?.verificacaoEmailOperadora || singular?.verificacaoPorSMS;
  const isClosed = isAllowed && !isConfirmed && sendsCodes && needsCode;

  return (change: Change) => {
    if (!isClosed) return send(change);
    held.current = change;
    waiting.add(held);
    if (!navigation.isFocused()) return;
    navigation.navigate('ConfirmarDadosOperadora', {
      screen: 'ConfirmarDadosOperadora',
      params: { logoutOnBackPress: false },
    });
  };
}

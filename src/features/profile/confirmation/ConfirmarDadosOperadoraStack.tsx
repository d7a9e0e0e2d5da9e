import { useEffect, useEffectEvent } from 'react';
import { useIsCovered } from '@/core/hooks';
import { createStack } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { useGoBack } from '@/ui/kit/useGoBack';
import type { ConfirmarDadosOperadoraRoutes } from '../routes';
import { ConfirmarDadosOperadora } from './ConfirmarDadosOperadora';
import { ConfirmarEmail } from './ConfirmarEmail';
import { ValidarToken } from './ValidarToken';

const Stack = createStack<ConfirmarDadosOperadoraRoutes>();

/** Proves that the member receives what is sent to the phone or e-mail that the cooperative holds. */
export function ConfirmarDadosOperadoraStack() {
  const isConfirmed = useAppSelector(({ confirmacaoDados }) => confirmacaoDados);
  const isCovered = useIsCovered();
  const leave = useEffectEvent(useGoBack());

  // Also where a code was accepted on another such page, above this one: no second one is needed.
  useEffect(() => {
    if (isConfirmed && !isCovered) leave();
  }, [isConfirmed, isCovered]);

  return (
    <Stack.Navigator>
      <Stack.Screen
        component={ConfirmarDadosOperadora}
        initialParams={{ logoutOnBackPress: true }}
        name="ConfirmarDadosOperadora"
      />
      <Stack.Screen component={ConfirmarEmail} name="ConfirmarEmail" />
      <Stack.Screen component={ValidarToken} name="ValidarToken" />
    </Stack.Navigator>
  );
}

import { createStack } from '@/core/navigation';
import type { ConfirmarDadosOperadoraRoutes } from '../routes';
import { ConfirmarDadosOperadora } from './ConfirmarDadosOperadora';
import { ConfirmarEmail } from './ConfirmarEmail';
import { ValidarToken } from './ValidarToken';

const Stack = createStack<ConfirmarDadosOperadoraRoutes>();

/** Proves that the member receives what is sent to the phone or e-mail that the cooperative holds. */
export const ConfirmarDadosOperadoraStack = () => (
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

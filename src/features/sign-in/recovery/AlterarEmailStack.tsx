import { createStack } from '@/core/navigation';
import { AlterarEmail } from './AlterarEmail';
import { ConfirmarDados } from './ConfirmarDados';
import type { AlterarEmailRoutes } from './routes';

const Stack = createStack<AlterarEmailRoutes>();

export const AlterarEmailStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={ConfirmarDados} name="ConfirmarDados" />
    <Stack.Screen component={AlterarEmail} name="AlterarEmail" />
  </Stack.Navigator>
);

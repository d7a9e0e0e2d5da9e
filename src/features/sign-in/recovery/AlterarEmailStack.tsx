import { createStack } from '@/core/navigation';
import { AlterarEmail } from './AlterarEmail';
import { ConfirmarDados } from './ConfirmarDados';
import { CorrecaoDraft, NOTHING_ENTERED } from './draft';
import type { AlterarEmailRoutes } from './routes';

const Stack = createStack<AlterarEmailRoutes>();

export const AlterarEmailStack = () => (
  <CorrecaoDraft empty={NOTHING_ENTERED}>
    <Stack.Navigator>
      <Stack.Screen component={ConfirmarDados} name="ConfirmarDados" />
      <Stack.Screen component={AlterarEmail} name="AlterarEmail" />
    </Stack.Navigator>
  </CorrecaoDraft>
);

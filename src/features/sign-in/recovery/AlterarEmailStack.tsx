import { createStack } from '@/core/navigation';
import { DraftProvider } from '@/forms/draft';
import { AlterarEmail } from './AlterarEmail';
import { ConfirmarDados } from './ConfirmarDados';
import { NOTHING_ENTERED } from './draft';
import type { AlterarEmailRoutes } from './routes';

const Stack = createStack<AlterarEmailRoutes>();

export const AlterarEmailStack = () => (
  <DraftProvider empty={NOTHING_ENTERED}>
    <Stack.Navigator>
      <Stack.Screen component={ConfirmarDados} name="ConfirmarDados" />
      <Stack.Screen component={AlterarEmail} name="AlterarEmail" />
    </Stack.Navigator>
  </DraftProvider>
);

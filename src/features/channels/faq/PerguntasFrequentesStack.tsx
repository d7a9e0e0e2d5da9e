import { createStack } from '@/core/navigation';
import { PerguntasFrequentes } from './PerguntasFrequentes';
import { PerguntasFrequentesDetalhes } from './PerguntasFrequentesDetalhes';
import type { PerguntasFrequentesRoutes } from './routes';

const Stack = createStack<PerguntasFrequentesRoutes>();

export const PerguntasFrequentesStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={PerguntasFrequentes} name="PerguntasFrequentes" />
    <Stack.Screen component={PerguntasFrequentesDetalhes} name="PerguntasFrequentesDetalhes" />
  </Stack.Navigator>
);

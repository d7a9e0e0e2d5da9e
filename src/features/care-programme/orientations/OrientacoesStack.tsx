import { createStack } from '@/core/navigation';
import { OrientacaoDetails } from './OrientacaoDetails';
import { Orientacoes } from './Orientacoes';
import type { OrientacaoRoutes } from './routes';

const Stack = createStack<OrientacaoRoutes>();

export const OrientacoesStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={Orientacoes} name="Orientacoes" />
    <Stack.Screen component={OrientacaoDetails} name="DetalhesOrientacao" />
  </Stack.Navigator>
);

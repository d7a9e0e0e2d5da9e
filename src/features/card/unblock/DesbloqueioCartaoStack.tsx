import { createStack } from '@/core/navigation';
import type { DesbloqueioRoutes } from '../routes';
import { DesbloqueioCartao } from './DesbloqueioCartao';
import { FormularioDesbloqueioCartao } from './FormularioDesbloqueioCartao';

const Stack = createStack<DesbloqueioRoutes>();

export const DesbloqueioCartaoStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={DesbloqueioCartao} name="DesbloqueioCartao" />
    <Stack.Screen component={FormularioDesbloqueioCartao} name="FormularioDesbloqueioCartao" />
  </Stack.Navigator>
);

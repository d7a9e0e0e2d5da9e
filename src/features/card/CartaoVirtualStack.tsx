import { createStack } from '@/core/navigation';
import type { CartaoVirtualRoutes } from './routes';
import { CartaoVirtualDetalhes } from './screens/CartaoVirtualDetalhes';

const Stack = createStack<CartaoVirtualRoutes>();

export const CartaoVirtualStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={CartaoVirtualDetalhes} name="DetalhesCartaoVirtual" />
  </Stack.Navigator>
);

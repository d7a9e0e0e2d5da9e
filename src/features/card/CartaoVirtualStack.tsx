import { createStack } from '@/core/navigation';
import { AdicionarCartaoVirtual } from './list/AdicionarCartaoVirtual';
import { CartaoVirtual } from './list/CartaoVirtual';
import type { CartaoVirtualRoutes } from './routes';
import { CartaoVirtualDetalhes } from './screens/CartaoVirtualDetalhes';

const Stack = createStack<CartaoVirtualRoutes>();

export const CartaoVirtualStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={CartaoVirtual} name="CartaoVirtual" />
    <Stack.Screen component={AdicionarCartaoVirtual} name="AdicionarCartaoVirtual" />
    <Stack.Screen component={CartaoVirtualDetalhes} name="DetalhesCartaoVirtual" />
  </Stack.Navigator>
);

import { createStack } from '@/core/navigation';
import { CartaInadimplencia } from './CartaInadimplencia';
import type { CartaInadimplenciaRoutes } from './routes';

const Stack = createStack<CartaInadimplenciaRoutes>();

export const CartaInadimplenciaStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={CartaInadimplencia} name="CartaInadimplencia" />
  </Stack.Navigator>
);

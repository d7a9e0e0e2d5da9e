/*
 * Wraps the letter in a stack of its own, whose one screen name must match the key in
 * CartaPermanenciaRoutes.
 */
import { createStack } from '@/core/navigation';
import { CartaPermanencia } from './CartaPermanencia';
import type { CartaPermanenciaRoutes } from './routes';

const Stack = createStack<CartaPermanenciaRoutes>();

export const CartaPermanenciaStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={CartaPermanencia} name="CartaPermanencia" />
  </Stack.Navigator>
);

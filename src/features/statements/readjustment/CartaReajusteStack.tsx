/*
 * Registers the list ahead of the single letter, so that opening the stack without naming a screen
 * lands on the list of all letters.
 */
import { createStack } from '@/core/navigation';
import { CartaReajuste } from './CartaReajuste';
import { CartaReajusteList } from './CartaReajusteList';
import type { CartaReajusteRoutes } from './routes';

const Stack = createStack<CartaReajusteRoutes>();

export const CartaReajusteStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={CartaReajusteList} name="ListaCartaReajuste" />
    <Stack.Screen component={CartaReajuste} name="CartaReajuste" />
  </Stack.Navigator>
);

/*
 * Keeps the shared card viewer in a stack of its own. The form for CPF and access code is declared
 * first, so it is where the stack starts, and the card opens above it.
 */
import { createStack } from '@/core/navigation';
import type { VerCartaoCompartilhadoRoutes } from '../routes';
import { CartaoCompartilhado } from './CartaoCompartilhado';
import { VerCartaoCompartilhado } from './VerCartaoCompartilhado';

const Stack = createStack<VerCartaoCompartilhadoRoutes>();

export const VerCartaoCompartilhadoStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={VerCartaoCompartilhado} name="VerCartaoCompartilhado" />
    <Stack.Screen component={CartaoCompartilhado} name="CartaoCompartilhado" />
  </Stack.Navigator>
);

/*
 * Gives the declaration a stack of its own and adds its nested routes to the app's Routes type, so
 * that the compiler knows the page by name.
 */
import { createStack, type Nested } from '@/core/navigation';
import { DeclaracaoQuitacao } from './DeclaracaoQuitacao';

type DeclaracaoQuitacaoRoutes = { DeclaracaoQuitacao: undefined };

declare module '@/core/navigation/routes' {
  interface Routes {
    DeclaracaoQuitacao: Nested<DeclaracaoQuitacaoRoutes>;
  }
}

const Stack = createStack<DeclaracaoQuitacaoRoutes>();

export const DeclaracaoQuitacaoStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={DeclaracaoQuitacao} name="DeclaracaoQuitacao" />
  </Stack.Navigator>
);

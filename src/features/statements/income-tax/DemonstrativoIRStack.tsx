/*
 * Wraps the income-tax screen in a stack of its own and adds its route to the app-wide `Routes` by
 * declaration merging, so that navigation to it is type-checked.
 */
import { createStack, type Nested } from '@/core/navigation';
import { DemonstrativoIR } from './DemonstrativoIR';

type DemonstrativoIRRoutes = { DemonstrativoIR: undefined };

declare module '@/core/navigation/routes' {
  interface Routes {
    DemonstrativoIR: Nested<DemonstrativoIRRoutes>;
  }
}

const Stack = createStack<DemonstrativoIRRoutes>();

export const DemonstrativoIRStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={DemonstrativoIR} name="DemonstrativoIR" />
  </Stack.Navigator>
);

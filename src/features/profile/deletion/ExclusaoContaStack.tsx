import { createStack } from '@/core/navigation';
import type { ExclusaoContaRoutes } from '../routes';
import { ExclusaoConta } from './ExclusaoConta';
import { ExclusaoLogout } from './ExclusaoLogout';

const Stack = createStack<ExclusaoContaRoutes>();

/** Removes the login for good; the plan itself is not touched. */
export const ExclusaoContaStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={ExclusaoConta} name="ExclusaoConta" />
    <Stack.Screen component={ExclusaoLogout} name="ExclusaoLogout" />
  </Stack.Navigator>
);

/*
 * Joins the list of benefits and the details of one in a stack, under the names in
 * `ClubeCorviaRoutes`.
 */
import { createStack } from '@/core/navigation';
import { ClubeCorvia } from './ClubeCorvia';
import { DetalhesClubeVantagens } from './DetalhesClubeVantagens';
import type { ClubeCorviaRoutes } from './routes';

const Stack = createStack<ClubeCorviaRoutes>();

export const ClubeCorviaStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={ClubeCorvia} name="ClubeCorvia" />
    <Stack.Screen component={DetalhesClubeVantagens} name="DetalhesClubeVantagens" />
  </Stack.Navigator>
);

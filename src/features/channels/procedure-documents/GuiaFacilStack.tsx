/*
 * Joins the search page and its results in one stack, so that going back returns to the form with
 * its text intact.
 */
import { createStack } from '@/core/navigation';
import { GuiaFacil } from './GuiaFacil';
import { Resultado } from './Resultado';
import type { GuiaFacilRoutes } from './routes';

const Stack = createStack<GuiaFacilRoutes>();

export const GuiaFacilStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={GuiaFacil} name="GuiaFacil" />
    <Stack.Screen component={Resultado} name="GuiaFacilResultado" />
  </Stack.Navigator>
);

/*
 * Puts the search page and its result page in one stack, with CarenciaRoutes fixing what the
 * second has to be given by the first.
 */
import { createStack } from '@/core/navigation';
import { ConsultarCarencia } from './ConsultarCarencia';
import { ResultadoBuscaCarencia } from './ResultadoBuscaCarencia';
import type { CarenciaRoutes } from './routes';

const Stack = createStack<CarenciaRoutes>();

export const ConsultarCarenciaStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={ConsultarCarencia} name="ConsultarCarencia" />
    <Stack.Screen component={ResultadoBuscaCarencia} name="ResultadoBuscaCarencia" />
  </Stack.Navigator>
);

/*
 * One stack holds two screens, typed by DispositivosRoutes: the list of devices comes first, and
 * "Dados" shows what a single one measures.
 */
import { createStack } from '@/core/navigation';
import { DadosDispositivo } from './data/DadosDispositivo';
import { Dispositivos } from './list/Dispositivos';
import type { DispositivosRoutes } from './routes';

const Stack = createStack<DispositivosRoutes>();

export const DispositivosStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={Dispositivos} name="Dispositivos" />
    <Stack.Screen component={DadosDispositivo} name="Dados" />
  </Stack.Navigator>
);

import { createStack } from '@/core/navigation';
import { BeberAgua } from './BeberAgua';
import { BeberAguaForm } from './BeberAguaForm';
import { BeberAguaIngestaoForm } from './BeberAguaIngestaoForm';
import type { BeberAguaRoutes } from './routes';

const Stack = createStack<BeberAguaRoutes>();

export const BeberAguaStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={BeberAgua} name="BeberAgua" />
    <Stack.Screen component={BeberAguaForm} name="BeberAguaForm" />
    <Stack.Screen component={BeberAguaIngestaoForm} name="BeberAguaIngestaoForm" />
  </Stack.Navigator>
);

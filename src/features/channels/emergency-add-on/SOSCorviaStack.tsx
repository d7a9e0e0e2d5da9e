import { createStack } from '@/core/navigation';
import type { SOSCorviaRoutes } from './routes';
import { SOSCorvia } from './SOSCorvia';
import { SOSCorviaSaibaMais } from './SOSCorviaSaibaMais';

const Stack = createStack<SOSCorviaRoutes>();

export const SOSCorviaStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={SOSCorvia} name="SOSCorvia" />
    <Stack.Screen component={SOSCorviaSaibaMais} name="SOSCorviaSaibaMais" />
  </Stack.Navigator>
);

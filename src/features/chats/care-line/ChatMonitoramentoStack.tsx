import { createStack } from '@/core/navigation';
import { ChatMonitoramento } from './ChatMonitoramento';
import { ChatMonitoramentoMenu } from './ChatMonitoramentoMenu';
import type { ChatMonitoramentoRoutes } from './routes';

const Stack = createStack<ChatMonitoramentoRoutes>();

export const ChatMonitoramentoStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={ChatMonitoramentoMenu} name="ChatMonitoramentoMenu" />
    <Stack.Screen component={ChatMonitoramento} name="ChatMonitoramento" />
  </Stack.Navigator>
);

import { createStack } from '@/core/navigation';
import { Chatbot } from './Chatbot';
import { Conversa } from './Conversa';
import type { ChatbotRoutes } from './routes';

const Stack = createStack<ChatbotRoutes>();

export const ChatbotStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={Chatbot} name="SelecionarCartao" />
    <Stack.Screen component={Conversa} name="Conversa" />
  </Stack.Navigator>
);

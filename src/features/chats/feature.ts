import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';

export const chats = {
  pages: {
    Chatbot: lazyComponent(() => import('./assistant/ChatbotStack'), 'ChatbotStack'),
    ChatMonitoramento: lazyComponent(
      () => import('./care-line/ChatMonitoramentoStack'),
      'ChatMonitoramentoStack',
    ),
  },
} satisfies Feature;

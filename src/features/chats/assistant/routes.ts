import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';

export type ChatbotRoutes = {
  SelecionarCartao: undefined;
  /** The card that the conversation is about. */
  Conversa: { cartao: Cartao };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    Chatbot: Nested<ChatbotRoutes>;
  }
}

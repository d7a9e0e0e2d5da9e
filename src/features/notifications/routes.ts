import type { Received } from '@/core/maybe';

declare module '@/core/navigation/routes' {
  interface Routes {
    Notificacoes: undefined;
    /** A notification that brings its own text, and perhaps a button to a page of that name. */
    NotificacaoPage: Received<{
      titulo?: string;
      texto?: string;
      mensagem?: string;
      pageBotao?: string;
      tituloBotao?: string;
    }>;
  }
}

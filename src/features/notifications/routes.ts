import type { Received } from '@/core/maybe';

/** A page that is open already keeps its parameters: the next notification takes these away. */
export const UNWRITTEN = {
  titulo: undefined,
  texto: undefined,
  mensagem: undefined,
  pageBotao: undefined,
  tituloBotao: undefined,
};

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

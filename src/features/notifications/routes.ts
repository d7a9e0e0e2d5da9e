import type { Received } from '@/core/maybe';

/** A page that is open already keeps its parameters: the next notification takes these away. */
export const UNWRITTEN = {
  titulo: undefined,
  texto: undefined,
  mensagem: undefined,
  pageBotao: undefined,
  tituloBotao: undefined,
};

export const LETTERS = ['CartaInadimplenciaPage', 'CartaPermanenciaPage', 'CartaReajustePage'];

/** A letter that is open already must not lend its title to the next. */
export const NO_LETTER = { id: undefined, titulo: undefined };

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

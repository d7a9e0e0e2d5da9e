/*
 * Types the stack of frequent questions, a list and a detail page that is handed the whole
 * question, and adds it to the app's routes.
 */
import type { Nested } from '@/core/navigation';
import type { PerguntaFrequente } from './perguntas';

export type PerguntasFrequentesRoutes = {
  PerguntasFrequentes: undefined;
  PerguntasFrequentesDetalhes: { pergunta: PerguntaFrequente };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    PerguntasFrequentes: Nested<PerguntasFrequentesRoutes>;
  }
}

import type { Nested } from '@/core/navigation';
import type { Notified } from '../useNotified';
import type { Questionario } from './services';

export type QuestionarioRoutes = {
  /** A notification names a questionnaire by its `idAplicacaoConteudo`. */
  Questionarios: { notification?: Notified } | undefined;
  DetalhesQuestionario: Questionario;
  PerguntasQuestionario: Questionario;
  FeedbackQuestionario: Questionario;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    Questionarios: Nested<QuestionarioRoutes>;
  }
}

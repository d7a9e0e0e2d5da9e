/*
 * Types the questionnaire stack: the list takes no parameters, while answering needs the
 * questionnaire's whole record.
 */
import type { Nested } from '@/core/navigation';
import type { QuestionarioPerfilSaude } from './services';

export type PerfilSaudeRoutes = {
  PerfilSaude: undefined;
  ResponderPerfilSaude: { questionario: QuestionarioPerfilSaude };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    PerfilSaude: Nested<PerfilSaudeRoutes>;
  }
}

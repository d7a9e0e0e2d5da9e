import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';

export const careProgramme = {
  pages: {
    Orientacoes: lazyComponent(() => import('./orientations/OrientacoesStack'), 'OrientacoesStack'),
    ProgramasSaude: lazyComponent(
      () => import('./care-lines/ProgramasSaudeStack'),
      'ProgramasSaudeStack',
    ),
    PerfilSaude: lazyComponent(
      () => import('./profile-questionnaires/PerfilSaudeStack'),
      'PerfilSaudeStack',
    ),
    Questionarios: lazyComponent(
      () => import('./questionnaires/QuestionariosStack'),
      'QuestionariosStack',
    ),
  },
} satisfies Feature;

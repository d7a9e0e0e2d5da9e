import type { Nested } from '@/core/navigation';
import type { AcaoProgramasSaude, Convite, ProgramaSaude } from './records';

export type ProgramasSaudeRoutes = {
  ProgramasSaude:
    | {
        action?: AcaoProgramasSaude;
        /** What a notification that was opened carries: the id of an invitation. */
        notification?: { id?: number | string };
      }
    | undefined;
  DetalhesProgramaSaude: { programaSaude: ProgramaSaude };
  QuestionarioProgramaSaude: { programaSaude: ProgramaSaude };
  AgradecimentoProgramaSaude: { programaSaude: ProgramaSaude };
  ConviteProgramaSaude: Convite;
  ConviteRecusadoProgramaSaude: { operadora?: string | null };
  ConviteTermoAceite: Convite;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    ProgramasSaude: Nested<ProgramasSaudeRoutes>;
  }
}

import type { Received } from '@/core/maybe';

/** The pages that are no stacks. */
declare module '@/core/navigation/routes' {
  interface Routes {
    ChatInicial: undefined;
    /** Two names of one form. */
    CriseAlergica: undefined;
    OcorrenciasForm: undefined;
    /** Opened by a notification, it leads on to the questionnaire. */
    PerfilSaudeMenu: Received<{ notification?: { id?: number | string } }> | undefined;
  }
}

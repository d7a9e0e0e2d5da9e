import type { Nested } from '@/core/navigation';
import type { WizardRoutes } from '../wizard/routes';

export type LiberacaoGuiaRoutes = WizardRoutes & {
  /** `update`: a time; each new one loads the list anew. */
  LiberacaoGuiaLista: { update?: number } | undefined;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    LiberacaoGuia: Nested<LiberacaoGuiaRoutes>;
  }
}

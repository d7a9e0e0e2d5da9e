import type { Maybe } from '@/core/maybe';
import type { Nested } from '@/core/navigation';

export type SOSCorviaRoutes = {
  SOSCorvia: undefined;
  /** `descricao` is HTML. */
  SOSCorviaSaibaMais: { titulo: string; descricao: Maybe<string> };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    SOSCorvia: Nested<SOSCorviaRoutes>;
  }
}

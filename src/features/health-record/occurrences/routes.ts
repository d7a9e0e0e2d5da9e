import type { Nested } from '@/core/navigation';
import type { AtributoOcorrencia, RegistroTimeline } from '@/features/timeline';

export type OcorrenciaRoutes = {
  /** After each saving the list turns to what was saved. */
  Ocorrencias:
    | { saved?: { atributo: AtributoOcorrencia; ocorrencia: RegistroTimeline } }
    | undefined;
  /** With a record it changes that one, else it makes a new one of the kind. */
  FormularioOcorrencia: {
    atribute: AtributoOcorrencia;
    ocorrencia?: RegistroTimeline;
  };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    HistoricoOcorrencias: Nested<OcorrenciaRoutes>;
  }
}

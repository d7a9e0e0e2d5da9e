import type { Nested } from '@/core/navigation';
import type { AlergiaPerfilSaude, ChaveSecao, SecaoPerfilSaude } from './records';

/** With the sections as they are shown where it was pressed. */
type SecaoParams = { secoes?: SecaoPerfilSaude[] } | undefined;

export type AtributosPerfilSaudeRoutes = {
  AtributosPerfilSaude: undefined;
  alergias: undefined;
  /** Without an allergy it adds a new one. */
  alergiasForm: { atributos?: AlergiaPerfilSaude } | undefined;
} & { [Chave in ChaveSecao]: SecaoParams };

declare module '@/core/navigation/routes' {
  interface Routes {
    AtributosPerfilSaude: Nested<AtributosPerfilSaudeRoutes>;
  }
}

import type { Nested } from '@/core/navigation';
import type { AlergiaPerfilSaude, ChaveSecao } from './records';

/** `isFresh`: the phone holds the section as the back end does. Otherwise it is loaded first. */
type SecaoParams = { isFresh?: boolean } | undefined;

export type AtributosPerfilSaudeRoutes = {
  AtributosPerfilSaude: undefined;
  alergias: undefined;
  /** Without an allergy it adds a new one. */
  alergiasForm: { atributos?: AlergiaPerfilSaude; isFresh?: boolean } | undefined;
} & { [Chave in ChaveSecao]: SecaoParams };

declare module '@/core/navigation/routes' {
  interface Routes {
    AtributosPerfilSaude: Nested<AtributosPerfilSaudeRoutes>;
  }
}

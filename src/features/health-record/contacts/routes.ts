import type { Nested } from '@/core/navigation';
import type { ContatoEmergencia } from './records';

export type ContatosEmergenciaRoutes = {
  ContatosEmergenciaPerfil: undefined;
  /** Without a contact it makes a new one. One that `isOld` is loaded anew before it is changed. */
  ContatosEmergenciaForm: { registro?: ContatoEmergencia; isOld?: boolean } | undefined;
  ListarContatosPessoais: undefined;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    ContatosEmergenciaPerfil: Nested<ContatosEmergenciaRoutes>;
  }
}

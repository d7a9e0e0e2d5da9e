/*
 * Types the parameters of the contacts stack and, by declaration merging, adds the stack to the
 * app's Routes under the name of its first page.
 */
import type { Nested } from '@/core/navigation';
import type { ContatoEmergencia } from './records';

export type ContatosEmergenciaRoutes = {
  ContatosEmergenciaPerfil: undefined;
  /** Without a contact it adds one. */
  ContatosEmergenciaForm: { registro?: ContatoEmergencia } | undefined;
  ListarContatosPessoais: undefined;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    ContatosEmergenciaPerfil: Nested<ContatosEmergenciaRoutes>;
  }
}

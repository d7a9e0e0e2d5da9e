/*
 * Ties each screen of the exam stack to the params it must be given, and merges the stack into the
 * app's `Routes` so that navigation is type-checked.
 */
import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';
import type { ExameOnline, FiltroExames } from './services';

export type ResultadoExamesRoutes = {
  FiltroResultadoExames: undefined;
  ListaResultadoExames: { cartao: Cartao; filtro: FiltroExames };
  /** With the search that has found it. */
  DetalhesResultadoExame: { cartao: Cartao; exame: ExameOnline; filtro: FiltroExames };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    ResultadoExames: Nested<ResultadoExamesRoutes>;
  }
}

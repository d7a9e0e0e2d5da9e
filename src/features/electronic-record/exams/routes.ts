import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';
import type { ExameOnline, FiltroExames } from './services';

export type ResultadoExamesRoutes = {
  FiltroResultadoExames: undefined;
  ListaResultadoExames: { cartao: Cartao; filtro: FiltroExames };
  DetalhesResultadoExame: { cartao: Cartao; exame: ExameOnline };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    ResultadoExames: Nested<ResultadoExamesRoutes>;
  }
}

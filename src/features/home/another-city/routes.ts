import type { Nested } from '@/core/navigation';
import type { Cidade } from '@/forms/cities/cidades';

export type AtendimentoOutraCidadeRoutes = {
  AtendimentoOutraCidade: undefined;
  /** `local` is the code of the chosen cooperative. */
  AtendimentoMenu: { filtro: { cidade: Cidade; local: string } };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    AtendimentoOutraCidade: Nested<AtendimentoOutraCidadeRoutes>;
  }
}

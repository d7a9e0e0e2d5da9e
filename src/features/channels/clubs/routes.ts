/*
 * Declares the screens of both club stacks and nests them in the app's routes, so that navigation
 * and parameters are checked by type.
 */
import type { Nested } from '@/core/navigation';
import type { VantagemClube } from './records';

export type ClubeBeneficiosRoutes = {
  ClubeBeneficios: undefined;
  CadastrarClubeBeneficios: undefined;
  EntrarClubeBeneficios: undefined;
};

export type ClubeCorviaRoutes = {
  ClubeCorvia: undefined;
  /**
   * Carries the whole benefit, not its id, so the details need no request for its text.
   */
  DetalhesClubeVantagens: { vantagem: VantagemClube };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    ClubeBeneficios: Nested<ClubeBeneficiosRoutes>;
    ClubeCorvia: Nested<ClubeCorviaRoutes>;
  }
}

/*
 * Types the two pages of the grace period stack: the result page cannot be opened without a record
 * and its card.
 */
import type { Cartao } from '@/core/member';
import type { Nested } from '@/core/navigation';
import type { Carencia } from './services';

export type CarenciaRoutes = {
  ConsultarCarencia: undefined;
  ResultadoBuscaCarencia: { carencia: Carencia; user: Cartao };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    ConsultarCarencia: Nested<CarenciaRoutes>;
  }
}

/*
 * Types the parameters of the two screens and adds the stack to the app-wide route map.
 */
import type { Nested } from '@/core/navigation';
import type { CartaParams } from '@/core/util/letters';

export type CartaReajusteRoutes = {
  ListaCartaReajuste: undefined;
  CartaReajuste: CartaParams;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    CartaReajuste: Nested<CartaReajusteRoutes>;
  }
}

/*
 * Types the params of the letter's only screen and adds its stack to the app's routes.
 */
import type { Nested } from '@/core/navigation';
import type { CartaParams } from '@/core/util/letters';

export type CartaPermanenciaRoutes = {
  CartaPermanencia: CartaParams;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    CartaPermanencia: Nested<CartaPermanenciaRoutes>;
  }
}

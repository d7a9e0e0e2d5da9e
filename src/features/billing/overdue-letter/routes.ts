import type { Nested } from '@/core/navigation';
import type { CartaParams } from '@/core/util/letters';

export type CartaInadimplenciaRoutes = {
  CartaInadimplencia: CartaParams;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    CartaInadimplencia: Nested<CartaInadimplenciaRoutes>;
  }
}

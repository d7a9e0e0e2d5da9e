import type { Nested } from '@/core/navigation';
import type { Boleto } from './services';

export type BoletosRoutes = {
  PagarFatura: { boleto: Boleto };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    Boletos: Nested<BoletosRoutes>;
  }
}

import type { Nested } from '@/core/navigation';
import type { ProdutoBeneficiario } from './records';

export type ProdutosRoutes = {
  Produtos: undefined;
  DetalhesProduto: { produto: ProdutoBeneficiario };
};

declare module '@/core/navigation/routes' {
  interface Routes {
    Produtos: Nested<ProdutosRoutes>;
  }
}

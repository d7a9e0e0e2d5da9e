import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';

export const channels = {
  pages: {
    CartaPermanencia: lazyComponent(
      () => import('./permanence-letter/CartaPermanenciaStack'),
      'CartaPermanenciaStack',
    ),
    EditarFotos: lazyComponent(() => import('./card-photos/EditarFotos'), 'EditarFotos'),
    ClubeBeneficios: lazyComponent(
      () => import('./clubs/ClubeBeneficiosStack'),
      'ClubeBeneficiosStack',
    ),
    ClubeCorvia: lazyComponent(() => import('./clubs/ClubeCorviaStack'), 'ClubeCorviaStack'),
    Produtos: lazyComponent(() => import('./products/ProdutosStack'), 'ProdutosStack'),
    PerguntasFrequentes: lazyComponent(
      () => import('./faq/PerguntasFrequentesStack'),
      'PerguntasFrequentesStack',
    ),
    TermosLGPD: lazyComponent(
      () => import('./consent-terms/ListaTermosLGPD'),
      'ListaTermosLGPD',
    ),
  },
} satisfies Feature;

import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';

export const channels = {
  pages: {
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

import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';

export const statements = {
  pages: {
    ExtratoCoparticipacao: lazyComponent(
      () => import('./co-payment/ExtratoCoparticipacaoStack'),
      'ExtratoCoparticipacaoStack',
    ),
    ExtratoUtilizacao: lazyComponent(
      () => import('./usage/ExtratoUtilizacaoStack'),
      'ExtratoUtilizacaoStack',
    ),
    CartaReajuste: lazyComponent(
      () => import('./readjustment/CartaReajusteStack'),
      'CartaReajusteStack',
    ),
  },
} satisfies Feature;

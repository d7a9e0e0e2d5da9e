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
    DeclaracaoQuitacao: lazyComponent(
      () => import('./discharge/DeclaracaoQuitacaoStack'),
      'DeclaracaoQuitacaoStack',
    ),
    DemonstrativoIR: lazyComponent(
      () => import('./income-tax/DemonstrativoIRStack'),
      'DemonstrativoIRStack',
    ),
  },
} satisfies Feature;

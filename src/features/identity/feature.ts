import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';

export const identity = {
  pages: {
    AlteracaoCadastralPositivacao: lazyComponent(
      () => import('./flows/AlteracaoCadastralPositivacaoStack'),
      'AlteracaoCadastralPositivacaoStack',
    ),
    PositivacaoFacial: lazyComponent(
      () => import('./checkin/PositivacaoFacialStack'),
      'PositivacaoFacialStack',
    ),
    TeleatendimentoPositivacao: lazyComponent(
      () => import('./flows/TeleatendimentoPositivacaoStack'),
      'TeleatendimentoPositivacaoStack',
    ),
  },
} satisfies Feature;

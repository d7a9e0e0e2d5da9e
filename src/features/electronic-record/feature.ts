import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';
import { resSlices } from './slice';

export const electronicRecord = {
  slices: resSlices,
  pages: {
    ResAcesso: lazyComponent(() => import('./card-record/ResAcesso'), 'ResAcesso'),
    // The own card comes first there, and opens by its consent as any other.
    RegistroEletronicoSaude: lazyComponent(() => import('./card-record/ResAcesso'), 'ResAcesso'),
    ResultadoExames: lazyComponent(
      () => import('./exams/ResultadoExamesStack'),
      'ResultadoExamesStack',
    ),
    Res: lazyComponent(() => import('./ResStack'), 'ResStack'),
  },
} satisfies Feature;

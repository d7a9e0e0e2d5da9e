import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';
import { resSlices } from './home/slice';

export const electronicRecord = {
  slices: resSlices,
  pages: {
    ResultadoExames: lazyComponent(
      () => import('./exams/ResultadoExamesStack'),
      'ResultadoExamesStack',
    ),
    Res: lazyComponent(() => import('./ResStack'), 'ResStack'),
  },
} satisfies Feature;

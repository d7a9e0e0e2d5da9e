import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';
import { medicaoSlices } from './slice';

export const measurements = {
  slices: medicaoSlices,
  pages: { Medicoes: lazyComponent(() => import('./MedicoesStack'), 'MedicoesStack') },
} satisfies Feature;

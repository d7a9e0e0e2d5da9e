import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';
import { tourSlices } from './tour/slice';
import { limparGamificacao } from './ultimaAfericao';

export const gamification = {
  slices: tourSlices,
  pages: { Gamificacao: lazyComponent(() => import('./GamificacaoStack'), 'GamificacaoStack') },
  cleanUps: [limparGamificacao],
} satisfies Feature;

import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';
import { releaseSlices } from './release/slice';

export const authorizations = {
  pages: {
    Autorizacao: lazyComponent(() => import('./AutorizacaoStack'), 'AutorizacaoStack'),
  },
  slices: releaseSlices,
} satisfies Feature;

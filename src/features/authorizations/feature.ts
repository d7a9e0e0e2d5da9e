import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';
import { releaseSlices } from './slice';

export const authorizations = {
  pages: {
    Autorizacao: lazyComponent(() => import('./AutorizacaoStack'), 'AutorizacaoStack'),
    LiberacaoGuia: lazyComponent(() => import('./LiberacaoGuiaStack'), 'LiberacaoGuiaStack'),
  },
  slices: releaseSlices,
} satisfies Feature;

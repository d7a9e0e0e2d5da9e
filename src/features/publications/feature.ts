import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';

export const publications = {
  pages: {
    Campanhas: lazyComponent(() => import('./campaigns/CampanhaStack'), 'CampanhaStack'),
    Noticias: lazyComponent(() => import('./news/NoticiaStack'), 'NoticiaStack'),
  },
} satisfies Feature;

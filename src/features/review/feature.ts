import type { Feature } from '@/core/feature';
import { limparAvaliacoes } from '@/core/reviews';
import { lazyComponent } from '@/ui/lazyComponent';

export const review = {
  pages: { AvaliarApp: lazyComponent(() => import('./AvaliarApp'), 'AvaliarApp') },
  cleanUps: [limparAvaliacoes],
} satisfies Feature;

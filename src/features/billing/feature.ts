import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';

export const billing = {
  pages: {
    Boletos: lazyComponent(() => import('./BoletosStack'), 'BoletosStack'),
  },
} satisfies Feature;

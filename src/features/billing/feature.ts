import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';

export const billing = {
  pages: {
    Boletos: lazyComponent(() => import('./BoletosStack'), 'BoletosStack'),
    ContaOnline: lazyComponent(() => import('./online-bill/ContaOnline'), 'ContaOnline'),
    CartaInadimplencia: lazyComponent(
      () => import('./overdue-letter/CartaInadimplenciaStack'),
      'CartaInadimplenciaStack',
    ),
    DebitoAutomatico: lazyComponent(
      () => import('./automatic-debit/DebitoAutomatico'),
      'DebitoAutomatico',
    ),
  },
} satisfies Feature;

/*
 * Registers the scheduling pages by route name. Each is imported when first needed, and the second
 * argument must match the name its module exports. The satisfies clause checks the shape against
 * Feature but keeps the exact keys.
 */
import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';

export const scheduling = {
  pages: {
    AgendaOnline: lazyComponent(() => import('./requests/AgendaOnlineStack'), 'AgendaOnlineStack'),
    AgendaMedica: lazyComponent(
      () => import('./appointments/AgendaMedicaStack'),
      'AgendaMedicaStack',
    ),
    CorretoraDigital: lazyComponent(
      () => import('./partners/CorretoraDigital'),
      'CorretoraDigitalStack',
    ),
    PsicologiaViva: lazyComponent(() => import('./partners/PsicologiaViva'), 'PsicologiaViva'),
    TelessaudeConexa: lazyComponent(
      () => import('./partners/TelessaudeConexaStack'),
      'TelessaudeConexaStack',
    ),
  },
} satisfies Feature;

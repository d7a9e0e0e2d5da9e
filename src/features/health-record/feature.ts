import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';

export const healthRecord = {
  pages: {
    BeberAgua: lazyComponent(() => import('./water/BeberAguaStack'), 'BeberAguaStack'),
    ContatosEmergenciaPerfil: lazyComponent(
      () => import('./contacts/ContatosEmergenciaStack'),
      'ContatosEmergenciaStack',
    ),
    HistoricoOcorrencias: lazyComponent(
      () => import('./occurrences/HistoricoOcorrenciasStack'),
      'HistoricoOcorrenciasStack',
    ),
    Medicamentos: lazyComponent(
      () => import('./medications/MedicamentosStack'),
      'MedicamentosStack',
    ),
  },
} satisfies Feature;

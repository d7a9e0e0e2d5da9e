import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';
import { profileSlices } from './profile/slice';

export const healthRecord = {
  slices: profileSlices,
  pages: {
    AtributosPerfilSaude: lazyComponent(
      () => import('./profile/AtributosPerfilSaudeStack'),
      'AtributosPerfilSaudeStack',
    ),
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

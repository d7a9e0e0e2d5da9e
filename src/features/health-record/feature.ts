/*
 * Gathers the state slices and the pages of the health record, the pages keyed by route name. Each
 * page pairs a dynamic import with the name of the export to take from that module, so renaming an
 * export means changing the string here too. With satisfies, the object is checked against Feature
 * but keeps its own precise type.
 */
import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';
import { occurrenceSlices } from './occurrences/slice';
import { profileSlices } from './profile/slice';

/**
 * Declared once because two routes, CriseAlergica and OcorrenciasForm, show the same component.
 */
const OcorrenciasForm = lazyComponent(
  () => import('./allergic-crisis/OcorrenciasForm'),
  'OcorrenciasForm',
);

export const healthRecord = {
  slices: { ...profileSlices, ...occurrenceSlices },
  pages: {
    AtributosPerfilSaude: lazyComponent(
      () => import('./profile/AtributosPerfilSaudeStack'),
      'AtributosPerfilSaudeStack',
    ),
    BeberAgua: lazyComponent(() => import('./water/BeberAguaStack'), 'BeberAguaStack'),
    ChatInicial: lazyComponent(() => import('./initial-chat/ChatInicial'), 'ChatInicial'),
    ContatosEmergenciaPerfil: lazyComponent(
      () => import('./contacts/ContatosEmergenciaStack'),
      'ContatosEmergenciaStack',
    ),
    CriseAlergica: OcorrenciasForm,
    HistoricoOcorrencias: lazyComponent(
      () => import('./occurrences/HistoricoOcorrenciasStack'),
      'HistoricoOcorrenciasStack',
    ),
    Medicamentos: lazyComponent(
      () => import('./medications/MedicamentosStack'),
      'MedicamentosStack',
    ),
    OcorrenciasForm,
    PerfilSaudeMenu: lazyComponent(
      () => import('./profile-menu/PerfilSaudeMenu'),
      'PerfilSaudeMenu',
    ),
  },
} satisfies Feature;

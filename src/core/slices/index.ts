import type { Slices } from '@/core/store';
import { badgeSlices } from './badge';
import { beneficiarioSlices } from './beneficiario';
import { flagSlices } from './flags';
import { permissoesSlices } from './permissoes';
import { positivacaoSlices } from './positivacao';
import { sessionSlices } from './session';
import { toastSlices } from './toast';

export * from './badge';
export * from './beneficiario';
export * from './flags';
export * from './permissoes';
export * from './positivacao';
export * from './session';
export * from './toast';

export const coreSlices = {
  ...sessionSlices,
  ...beneficiarioSlices,
  ...flagSlices,
  ...toastSlices,
  ...badgeSlices,
  ...positivacaoSlices,
  ...permissoesSlices,
} satisfies Slices;

import { badgeReducers } from './badge';
import { beneficiarioReducers } from './beneficiario';
import { flagReducers } from './flags';
import { permissoesReducers } from './permissoes';
import { positivacaoReducers } from './positivacao';
import { sessionReducers } from './session';
import { toastReducers } from './toast';

export * from './badge';
export * from './beneficiario';
export * from './flags';
export * from './permissoes';
export * from './positivacao';
export * from './session';
export * from './toast';

export const coreReducers = {
  ...sessionReducers,
  ...beneficiarioReducers,
  ...flagReducers,
  ...toastReducers,
  ...badgeReducers,
  ...positivacaoReducers,
  ...permissoesReducers,
};

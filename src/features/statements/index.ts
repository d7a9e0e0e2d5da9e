// What other features use of statements and plan use.
import { lazyComponent } from '@/ui/lazyComponent';

export { NotificacaoUsoPlanoBadge } from './plan-use/NotificacaoUsoPlanoBadge';
export { findOpenUses } from './plan-use/popup/findOpenUses';

export const NotificacaoUsoPlanoHome = lazyComponent(
  () => import('./plan-use/popup/NotificacaoUsoPlanoHome'),
  'NotificacaoUsoPlanoHome',
);

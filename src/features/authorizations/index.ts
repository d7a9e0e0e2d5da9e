// What other features use of authorizations and guide release.
import { lazyComponent } from '@/ui/lazyComponent';

export { BoxSolicitacoesComPendencia } from './home/BoxSolicitacoesComPendencia';
export { getAutorizacoesStatus } from './releases/services';

export const PopupGuiaLiberacao = lazyComponent(
  () => import('./popup/PopupGuiaLiberacao'),
  'PopupGuiaLiberacao',
);

export const WidgetAutorizacoes = lazyComponent(
  () => import('./home/WidgetAutorizacoes'),
  'WidgetAutorizacoes',
);
export { guias } from './topics';

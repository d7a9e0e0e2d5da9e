// What other features use of guide release.
import { lazyComponent } from '@/ui/lazyComponent';

export { BoxSolicitacoesComPendencia } from './home/BoxSolicitacoesComPendencia';

export { getAutorizacoesStatus } from './services';

export const PopupGuiaLiberacao = lazyComponent(
  () => import('./popup/PopupGuiaLiberacao'),
  'PopupGuiaLiberacao',
);

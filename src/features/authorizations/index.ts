// What other features use of authorizations.
import { lazyComponent } from '@/ui/lazyComponent';

export const WidgetAutorizacoes = lazyComponent(
  () => import('./home/WidgetAutorizacoes'),
  'WidgetAutorizacoes',
);

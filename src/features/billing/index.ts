// What other features use of billing.
import { lazyComponent } from '@/ui/lazyComponent';

export { ContaOnlineHome } from './online-bill/ContaOnlineHome';

export const WidgetBoletos = lazyComponent(() => import('./home/WidgetBoletos'), 'WidgetBoletos');

export const ModalInadimplentes = lazyComponent(
  () => import('./overdue/ModalInadimplentes'),
  'ModalInadimplentes',
);

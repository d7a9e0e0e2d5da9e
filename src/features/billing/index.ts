// What other features use of billing.
import { lazyComponent } from '@/ui/lazyComponent';

export const WidgetBoletos = lazyComponent(() => import('./home/WidgetBoletos'), 'WidgetBoletos');

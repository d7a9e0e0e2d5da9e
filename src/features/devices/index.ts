// What other features use of devices and health platforms.
import { lazyComponent } from '@/ui/lazyComponent';

export const ConexaoSaude = lazyComponent(
  () => import('./health-platform/ConexaoSaude'),
  'ConexaoSaude',
);

export { isLocationOn } from './devices/isLocationOn';
export { useOwnsPhone } from './health-platform/useOwnsPhone';

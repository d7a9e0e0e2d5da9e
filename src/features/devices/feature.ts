import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';
import { hasDeviceModules } from './device-layer/modules';
import { deviceSlices } from './device-layer/slice';
import { limparAppSaude } from './health-platform/appSaude';

export const devices = {
  slices: deviceSlices,
  pages: {
    AplicativoSaude: lazyComponent(
      () => import('./health-platform/ConfiguracoesAppSaude'),
      'ConfiguracoesAppSaude',
    ),
    Dispositivos: lazyComponent(() => import('./devices/DispositivosStack'), 'DispositivosStack'),
  },
  needs: { Dispositivos: () => hasDeviceModules() },
  cleanUps: [limparAppSaude],
} satisfies Feature;

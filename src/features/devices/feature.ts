import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';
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
  cleanUps: [limparAppSaude],
} satisfies Feature;

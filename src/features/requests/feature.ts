import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';

export const requests = {
  pages: {
    AlteracaoCadastral: lazyComponent(
      () => import('./registration/AlteracaoCadastralStack'),
      'AlteracaoCadastralStack',
    ),
    Manifestacoes: lazyComponent(
      () => import('./manifestations/ManifestacaoStack'),
      'ManifestacaoStack',
    ),
    Protocolos: lazyComponent(() => import('./protocols/ProtocolosStack'), 'ProtocolosStack'),
  },
} satisfies Feature;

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
    Reembolso: lazyComponent(() => import('./reimbursement/ReembolsoStack'), 'ReembolsoStack'),
    ReembolsoTRUV: lazyComponent(() => import('./partner-channel/ReembolsoTRUV'), 'ReembolsoTRUV'),
  },
} satisfies Feature;

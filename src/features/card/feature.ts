import type { Feature } from '@/core/feature';
import { dispatch } from '@/core/store';
import { files } from '@/platform/files';
import { lazyComponent } from '@/ui/lazyComponent';
import { cardSlices, clearCartaoTokens } from './slice';

export const card = {
  pages: {
    CartaoVirtual: lazyComponent(() => import('./CartaoVirtualStack'), 'CartaoVirtualStack'),
    CartaoVirtualTokenPositivacao: lazyComponent(
      () => import('./token/CartaoVirtualTokenPositivacaoStack'),
      'CartaoVirtualTokenPositivacaoStack',
    ),
    DesbloqueioCartao: lazyComponent(
      () => import('./unblock/DesbloqueioCartaoStack'),
      'DesbloqueioCartaoStack',
    ),
    GerenciamentoCompartilhamento: lazyComponent(
      () => import('./sharing/GerenciamentoCompartilhamentoStack'),
      'GerenciamentoCompartilhamentoStack',
    ),
    DesbloqueioPositivacao: lazyComponent(
      () => import('./unblock/DesbloqueioPositivacaoStack'),
      'DesbloqueioPositivacaoStack',
    ),
    SegundaViaCartao: lazyComponent(
      () => import('./second-copy/SegundaViaCartaoStack'),
      'SegundaViaCartaoStack',
    ),
  },
  signedOutPages: {
    VerCartaoCompartilhado: lazyComponent(
      () => import('./viewer/VerCartaoCompartilhadoStack'),
      'VerCartaoCompartilhadoStack',
    ),
  },
  slices: cardSlices,
  // A card that was seen through an access code has left its token.
  beforeSignIn: () => dispatch(clearCartaoTokens()),
  cleanUps: [() => files.clear('profile-photo')],
} satisfies Feature;

/*
 * Describes the home to the rest of the app: its pages by route name, loaded by lazy imports, and
 * the work tied to signing in and cleaning up.
 */
import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';
import { limparNpsIgnore, limparStoragePermissaoAcesso } from './popups/pauses';

/**
 * Held in a constant because the page and the preload must be the same lazy component.
 */
const Tour = lazyComponent(() => import('./tour/Tour'), 'Tour');

export const home = {
  pages: {
    Home: lazyComponent(() => import('./screens/Home'), 'Home'),
    HomeSubmenu: lazyComponent(() => import('./screens/Submenu'), 'Submenu'),
    HomeTelefones: lazyComponent(() => import('./screens/HomeTelefones'), 'HomeTelefones'),
    ServicoExterno: lazyComponent(() => import('./screens/ServicoExterno'), 'ServicoExterno'),
    Tour,
    AtendimentoOutraCidade: lazyComponent(
      () => import('./another-city/AtendimentoOutraCidadeStack'),
      'AtendimentoOutraCidadeStack',
    ),
  },
  // It opens with the first home, and should not begin with a spinner.
  beforeSignIn: Tour.preload,
  cleanUps: [limparNpsIgnore, limparStoragePermissaoAcesso],
} satisfies Feature;

import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';
import { limparIgnore, limparNpsIgnore, limparStoragePermissaoAcesso } from './popups/pauses';

export const home = {
  pages: {
    Home: lazyComponent(() => import('./screens/Home'), 'Home'),
    HomeSubmenu: lazyComponent(() => import('./screens/Submenu'), 'Submenu'),
    HomeTelefones: lazyComponent(() => import('./screens/HomeTelefones'), 'HomeTelefones'),
    ServicoExterno: lazyComponent(() => import('./screens/ServicoExterno'), 'ServicoExterno'),
  },
  cleanUps: [limparNpsIgnore, limparIgnore, limparStoragePermissaoAcesso],
} satisfies Feature;

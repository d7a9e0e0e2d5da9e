import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';
import { onesignalInit, registerForPush } from './push';
import {
  limparIgnore,
  limparNpsIgnore,
  limparStoragePermissaoAcesso,
  logoutOnesignal,
} from './signOut';
import { homeSlices } from './slice';

export const home = {
  pages: {
    Home: lazyComponent(() => import('./screens/Home'), 'Home'),
    HomeSubmenu: lazyComponent(() => import('./screens/Submenu'), 'Submenu'),
    HomeTelefones: lazyComponent(() => import('./screens/HomeTelefones'), 'HomeTelefones'),
    ServicoExterno: lazyComponent(() => import('./screens/ServicoExterno'), 'ServicoExterno'),
  },
  slices: homeSlices,
  afterSignIn: registerForPush,
  onMember: onesignalInit,
  cleanUps: [logoutOnesignal, limparNpsIgnore, limparIgnore, limparStoragePermissaoAcesso],
} satisfies Feature;

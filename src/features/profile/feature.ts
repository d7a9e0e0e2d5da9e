import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';

export const profile = {
  pages: {
    AlterarEmail: lazyComponent(() => import('./screens/AlterarEmail'), 'AlterarEmail'),
    AlterarSenha: lazyComponent(() => import('./screens/AlterarSenha'), 'AlterarSenha'),
    ConfirmarDadosOperadora: lazyComponent(
      () => import('./confirmation/ConfirmarDadosOperadoraStack'),
      'ConfirmarDadosOperadoraStack',
    ),
    Perfil: lazyComponent(() => import('./screens/Perfil'), 'Perfil'),
  },
} satisfies Feature;

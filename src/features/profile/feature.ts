import type { Feature } from '@/core/feature';
import { lazyComponent } from '@/ui/lazyComponent';
import { leaveRemoved } from './contracts/useMulticontrato';

export const profile = {
  pages: {
    AlterarEmail: lazyComponent(() => import('./screens/AlterarEmail'), 'AlterarEmail'),
    AlterarSenha: lazyComponent(() => import('./screens/AlterarSenha'), 'AlterarSenha'),
    ConfirmarDadosOperadora: lazyComponent(
      () => import('./confirmation/ConfirmarDadosOperadoraStack'),
      'ConfirmarDadosOperadoraStack',
    ),
    ExclusaoConta: lazyComponent(
      () => import('./deletion/ExclusaoContaStack'),
      'ExclusaoContaStack',
    ),
    Multicontrato: lazyComponent(
      () => import('./contracts/MulticontratoStack'),
      'MulticontratoStack',
    ),
    Perfil: lazyComponent(() => import('./PerfilStack'), 'PerfilStack'),
    PermitirAcesso: lazyComponent(() => import('./access/PermitirAcesso'), 'PermitirAcesso'),
    PoliticaPrivacidade: lazyComponent(
      () => import('./settings/PoliticaPrivacidade'),
      'PoliticaPrivacidade',
    ),
    RedeSocial: lazyComponent(() => import('./settings/RedeSocial'), 'RedeSocial'),
  },
  onRefused: () => leaveRemoved(),
} satisfies Feature;

// The flows that stand in front of the app until the member has done something. Their screens
// come from several features.
import { profile } from '@/features/profile/feature';
import { signIn } from '@/features/sign-in/feature';
import { lazyComponent } from '@/ui/lazyComponent';
import { Screens } from './Screens';

const DESBLOQUEAR_CONTA = {
  DesbloquearConta: lazyComponent(
    () => import('@/features/sign-in/unlock/DesbloquearConta'),
    'DesbloquearConta',
  ),
  ConfirmarDados: lazyComponent(
    () => import('@/features/sign-in/unlock/ConfirmarDados'),
    'ConfirmarDados',
  ),
  AlterarSenha: lazyComponent(
    () => import('@/features/profile/screens/AlterarSenha'),
    'AlterarSenhaBloqueada',
  ),
  Suporte: signIn.pages.Suporte,
};

/** While the account is blocked. */
export const DesbloquearContaStack = () => (
  <Screens first="DesbloquearConta" table={DESBLOQUEAR_CONTA} />
);

const CONFIRMAR_EMAIL = {
  ConfirmarEmailToken: lazyComponent(
    () => import('@/features/sign-in/screens/ConfirmarEmailToken'),
    'ConfirmarEmailToken',
  ),
  AlterarEmail: profile.pages.AlterarEmail,
};

/** Until a new account has been confirmed by e-mail. */
export const ConfirmarEmailStack = () => (
  <Screens first="ConfirmarEmailToken" table={CONFIRMAR_EMAIL} />
);

/** Until it has been confirmed through the contacts that the cooperative holds. */
export const ConfirmarDadosOperadoraStack = profile.pages.ConfirmarDadosOperadora;

/** Until the member has shown a document and their face. */
export const ConfirmacaoIdentidade = lazyComponent(
  () => import('./ConfirmacaoIdentidadeStack'),
  'ConfirmacaoIdentidadeStack',
);

/** When their tries at that are used up. */
export const AprovacaoPendente = lazyComponent(
  () => import('@/features/identity/enrolment/AprovacaoPendente'),
  'AprovacaoPendente',
);

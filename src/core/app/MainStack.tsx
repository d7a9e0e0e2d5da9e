import { type ComponentType, useEffect, useState } from 'react';
import { refreshTokenExpirado } from '@/core/http';
import { init, locationPermission } from '@/core/location';
import { createStack } from '@/core/navigation';
import { analyticsInit, crashlyticsInit } from '@/core/reports';
import {
  useFluxoCadastroDocumento,
  useFluxoConfirmacao,
  useFluxoDesbloqueio,
  useLoggedIn,
  useLogin,
} from '@/core/session';
import { onesignalInit } from '@/features/home/push';
import { appEvents } from '@/platform/appEvents';
import { clock } from '@/platform/clock';
import { SplashScreen } from '@/ui/SplashScreen';
import { AuthStack } from './AuthStack';
import { ConfirmarEmailStack } from './ConfirmarEmailStack';
import { DesbloquearContaStack } from './DesbloquearContaStack';
import { lazyScreen } from './lazyScreen';
import { Page } from './Page';
import { PagesStack } from './PagesStack';
import { usePasswordResetLink } from './usePasswordResetLink';
import { Version } from './Version';

type RootRoutes = {
  DesbloquearConta: undefined;
  ConfirmacaoIdentidade: { acessoInicial: boolean };
  ConfirmarEmailToken: undefined;
  Pages: undefined;
  Auth: undefined;
  RecuperarSenha: { token?: string } | undefined;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    RecuperarSenha: { token?: string } | undefined;
  }
}

const Stack = createStack<RootRoutes>();

const ConfirmarDadosOperadoraStack = lazyScreen(
  () => import('@/features/profile/confirmation/ConfirmarDadosOperadoraStack'),
  'ConfirmarDadosOperadoraStack',
);
const AprovacaoPendente = lazyScreen(
  () => import('@/features/identity/enrolment/AprovacaoPendente'),
  'AprovacaoPendente',
);
const ConfirmacaoIdentidadeStack = lazyScreen(
  () => import('./ConfirmacaoIdentidadeStack'),
  'ConfirmacaoIdentidadeStack',
);
const RecuperarSenha = lazyScreen(
  () => import('@/features/sign-in/recovery/RecuperarSenha'),
  'RecuperarSenha',
);

interface Root {
  name: keyof RootRoutes;
  component: ComponentType;
  initialParams?: { acessoInicial: boolean };
}

/** The one flow that the store calls for now. Nobody navigates between these. */
function useRoot(): Root {
  const isLocked = useFluxoDesbloqueio();
  const cadastro = useFluxoCadastroDocumento();
  const confirmacao = useFluxoConfirmacao();
  const isLoggedIn = useLoggedIn();

  if (isLocked) return { name: 'DesbloquearConta', component: DesbloquearContaStack };
  if (cadastro === 'BLOQUEIO_ACESSO')
    return { name: 'ConfirmacaoIdentidade', component: AprovacaoPendente };
  if (cadastro) {
    const initialParams = { acessoInicial: true };
    return { name: 'ConfirmacaoIdentidade', component: ConfirmacaoIdentidadeStack, initialParams };
  }
  if (confirmacao) {
    const component =
      confirmacao === 'CONFIRMAR_EMAIL' ? ConfirmarEmailStack : ConfirmarDadosOperadoraStack;
    return { name: 'ConfirmarEmailToken', component };
  }
  return isLoggedIn
    ? { name: 'Pages', component: PagesStack }
    : { name: 'Auth', component: AuthStack };
}

/**
 * Whether the start-up work has begun. Nobody waits for its end: without signal the stored card must
 * show all the same, and calls with an expired token renew it by themselves.
 */
function useReady() {
  const [isReady, setReady] = useState(false);
  const isLoggedIn = useLoggedIn();

  useEffect(() => {
    if (isLoggedIn) refreshTokenExpirado().catch(() => {});
    setReady(true);
  }, [isLoggedIn]);

  return isReady;
}

const SPLASH_REST = 250;

async function leaveSplash() {
  await appEvents.hideSplash();
  init();
  await locationPermission();
}

export function MainStack() {
  const isReady = useReady();
  const root = useRoot();

  useEffect(
    () => (isReady ? clock.after(SPLASH_REST, () => void leaveSplash()) : undefined),
    [isReady],
  );
  useLogin((usuario) => {
    onesignalInit();
    crashlyticsInit(usuario);
    analyticsInit(usuario);
  });
  usePasswordResetLink(isReady);

  if (!isReady) return <SplashScreen />;
  return (
    <>
      <Version />
      <Stack.Navigator screenLayout={Page}>
        <Stack.Screen {...root} />
        <Stack.Screen component={RecuperarSenha} name="RecuperarSenha" />
      </Stack.Navigator>
    </>
  );
}

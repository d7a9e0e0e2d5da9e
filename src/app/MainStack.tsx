import { type ComponentType, useEffect } from 'react';
import { onReconnect, onTimePassed } from '@/core/age';
import { type ApiError, refreshTokenExpirado, renewOnceMore } from '@/core/http';
import { init, locationPermission } from '@/core/location';
import { createStack } from '@/core/navigation';
import { analyticsInit, crashlyticsInit } from '@/core/reports';
import {
  doubtRecord,
  reloadRecord,
  useFluxoCadastroDocumento,
  useFluxoConfirmacao,
  useFluxoDesbloqueio,
  useLoggedIn,
  useLogin,
} from '@/core/session';
import { everything } from '@/core/topic';
import { appEvents } from '@/platform/appEvents';
import { clock } from '@/platform/clock';
import { crashReports } from '@/platform/crashReports';
import { Boundary } from '@/ui/Boundary';
import { lazyComponent } from '@/ui/lazyComponent';
import { AuthStack } from './AuthStack';
import { handedOver } from './features';
import {
  AprovacaoPendente,
  ConfirmacaoIdentidade,
  ConfirmarDadosOperadoraStack,
  ConfirmarEmailStack,
  DesbloquearContaStack,
} from './gates';
import { Page } from './Page';
import { PagesStack } from './PagesStack';
import { afterSignIn, followOpening } from './start';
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

const RecuperarSenha = lazyComponent(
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
  if (cadastro) {
    const component = cadastro === 'BLOQUEIO_ACESSO' ? AprovacaoPendente : ConfirmacaoIdentidade;
    const initialParams = { acessoInicial: true };
    return { name: 'ConfirmacaoIdentidade', component, initialParams };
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

const SPLASH_REST = 250;

/** No answer came, or only a gateway's: the next may come. A server in trouble is left in peace. */
const isUnanswered = ({ status }: ApiError) => !status || status === 502;

async function leaveSplash() {
  const hidden = appEvents.hideSplash();
  crashReports.catchAll();
  await hidden;
  init();
  await locationPermission();
}

function FollowMember() {
  const isLoggedIn = useLoggedIn();

  // Nobody waits for these: without signal the stored card must show all the same.
  useEffect(() => {
    if (!isLoggedIn) return;
    refreshTokenExpirado().catch(() => {});
    const stops = [
      onTimePassed(() => void followOpening()),
      everything.onChange(async () => {
        doubtRecord();
        const record = await reloadRecord({ quiet: true });
        if (record.ok) await afterSignIn(record.data);
        else if (!record.dropped && isUnanswered(record.error)) renewOnceMore();
      }),
      appEvents.whenIdle(() => {
        void followOpening();
        // Opened without a signal, it has learned nothing yet.
        stops.push(onReconnect(() => void followOpening()));
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [isLoggedIn]);
  useLogin((usuario) => {
    for (const follow of handedOver('onMember')) follow();
    crashlyticsInit(usuario);
    analyticsInit(usuario);
  });
  return null;
}

function FollowLinks() {
  usePasswordResetLink();
  return null;
}

export function MainStack() {
  const root = useRoot();

  useEffect(() => clock.after(SPLASH_REST, () => void leaveSplash().catch(() => {})), []);

  return (
    <>
      <Boundary>
        <Version />
      </Boundary>
      <Stack.Navigator screenLayout={Page}>
        <Stack.Screen {...root} />
        <Stack.Screen component={RecuperarSenha} name="RecuperarSenha" />
      </Stack.Navigator>
      {/* Should one of these fail, the card shows all the same. */}
      <Boundary>
        <FollowMember />
      </Boundary>
      <Boundary>
        <FollowLinks />
      </Boundary>
    </>
  );
}

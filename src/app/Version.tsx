import { useEffect, useState } from 'react';
import { onOpening } from '@/core/age';
import { ENV } from '@/core/config';
import { saysOk } from '@/core/http';
import { verificarVersao } from '@/features/sign-in/verificarVersao';
import { appEvents } from '@/platform/appEvents';
import { clock } from '@/platform/clock';
import { device } from '@/platform/device';
import { lazyComponent } from '@/ui/lazyComponent';
import type { Advice } from './VersionDialog';

const OUTDATED = 'É necessária a atualização do aplicativo instalado.';

/** Where testers get their builds. */
const TESTER_APPS: Record<string, string> = {
  hom: 'TestFlight',
  dev: 'Firebase App Tester',
  qa: 'Firebase App Tester',
};

function adviceFor(linkDownload: string | undefined): Advice {
  const testerApp = device.os === 'ios' ? TESTER_APPS[ENV.toLowerCase()] : undefined;
  if (!testerApp) return { message: OUTDATED, button: 'Atualizar', linkDownload };
  const message = `${OUTDATED} Acesse o aplicativo do ${testerApp} e baixe a atualização mais recente.`;
  return { message, button: 'Ok' };
}

async function askForAdvice() {
  const answer = await verificarVersao(device.os, device.appVersion);
  return answer.ok && !saysOk(answer.data)
    ? adviceFor(answer.data.linkDownload ?? undefined)
    : undefined;
}

const VersionDialog = lazyComponent(() => import('./VersionDialog'), 'VersionDialog');

/** Asks at each opening whether this version may stay in use. */
export function Version() {
  const [advised, setAdvised] = useState<{ at: number; advice: Advice }>();

  // After the first screen, for the first call loads the HTTP library.
  useEffect(() => {
    const ask = async () => {
      const advice = await askForAdvice();
      if (advice) setAdvised({ at: clock.now(), advice });
    };
    let stop = appEvents.whenIdle(() => {
      stop = onOpening(() => void ask());
    });
    return () => stop();
  }, []);

  return advised && <VersionDialog key={advised.at} {...advised.advice} />;
}

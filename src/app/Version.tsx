import { useEffect, useState } from 'react';
import { ENV } from '@/core/config';
import { verificarVersao } from '@/features/sign-in/verificarVersao';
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

const VersionDialog = lazyComponent(() => import('./VersionDialog'), 'VersionDialog');

/** Asks once a launch whether this version may stay in use. */
export function Version() {
  const [advice, setAdvice] = useState<Advice>();

  useEffect(() => {
    void verificarVersao(device.os, device.appVersion).then((answer) => {
      if (answer.ok && !answer.data.ok) setAdvice(adviceFor(answer.data.linkDownload ?? undefined));
    });
  }, []);

  return advice && <VersionDialog {...advice} />;
}

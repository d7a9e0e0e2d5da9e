import { chromium } from 'playwright-core';
import { ended, Fault, findProgram, start } from './run';

const MISSING = 'No Chromium was found: install it, or name its program in CHROMIUM.';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The machine's own browser: the one `CHROMIUM` names, else one found on the path. */
export const findBrowser = () => process.env.CHROMIUM ?? findProgram(...NAMES);

/** Installs the machine's own package, where that is possible. */
export async function installBrowser() {
  if (process.getuid?.() !== 0 || !findProgram('apt-get')) throw new Fault(MISSING);
  console.log('Installing Chromium…');
  const env = { DEBIAN_FRONTEND: 'noninteractive' };
  const output = () => {};
  await ended(start('apt-get', ['update'], { env, output }));
  const install = ['install', '--yes', '--no-install-recommends', 'chromium'];
  if (await ended(start('apt-get', install, { env, output }))) throw new Fault(MISSING);
}

export function launchBrowser() {
  const executablePath = findBrowser();
  if (!executablePath) throw new Fault(MISSING);
  return chromium.launch({ executablePath, args: ['--disable-quic', '--disable-sync'] });
}

/** A member's phone. */
export const PHONE = {
  viewport: { width: 412, height: 915 },
  deviceScaleFactor: 2,
  hasTouch: true,
  isMobile: true,
  locale: 'pt-BR',
  timezoneId: 'America/Sao_Paulo',
};

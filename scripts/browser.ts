import { existsSync, readFileSync, realpathSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { ended, Fault, findProgram, start } from './run';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** Ubuntu's own sees neither hidden folders nor /tmp, where downloads go. */
const isConfined = (file: string) =>
  realpathSync(file).endsWith('/snap') || readFileSync(file).includes('/snap/bin/');

/** The one that `CHROMIUM` names, else one on the path, else the one installed for this user. */
function findBrowser() {
  const { CHROMIUM } = process.env;
  if (CHROMIUM) return CHROMIUM;
  const found = NAMES.map(findProgram).find((file) => file && !isConfined(file));
  const file = found ?? chromium.executablePath();
  return existsSync(file) ? file : undefined;
}

/** Root gets the machine's own package where there is one, all others a browser for themselves. */
async function installBrowser() {
  console.log('Installing Chromium…');
  let log = '';
  const run = (program: string, ...args: string[]) => {
    const env = { DEBIAN_FRONTEND: 'noninteractive' };
    return ended(start(program, args, { env, output: (text) => (log += text) }));
  };
  const hasApt = process.getuid?.() === 0 && findProgram('apt-get');
  if (hasApt) {
    await run('apt-get', 'update');
    await run('apt-get', 'install', '--yes', '--no-install-recommends', 'chromium');
  }
  if (!findBrowser()) {
    const needs = hasApt ? ['--with-deps'] : [];
    const install = ['install', '--no-shell', ...needs, 'chromium'];
    await run(process.execPath, 'node_modules/playwright-core/cli.js', ...install);
  }
  const browser = findBrowser();
  if (browser) return browser;
  throw new Fault(`${log}\nNo Chromium was found: install it, or name its program in CHROMIUM.`);
}

export async function launchBrowser() {
  const executablePath = findBrowser() ?? (await installBrowser());
  const args = ['--disable-quic', '--disable-sync'];
  // The first start takes long where all else is being built.
  const launch = chromium.launch({ executablePath, args, timeout: 120_000 });
  return launch.catch((error: Error) => {
    if (!error.message.includes('shared libraries')) throw error;
    const remedy = 'npx playwright-core install-deps chromium';
    throw new Fault(
      `${error.message}\nWith root's rights, "${remedy}" installs what Chromium needs.`,
    );
  });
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

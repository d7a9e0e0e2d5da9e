// `npm run shot -- Perfil profile.png --as marina`: a picture of a screen of the running app,
// `npm run dev` or `npm start`, opened by its route and signed in as one of the seed people; or of
// a page, `/kit/colors`. A route's parameters follow as JSON: '{"id":1}'. `--large` enlarges the
// texts, `--small` takes a small phone, `--full` all of a page that scrolls as a whole.
import { writeFileSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import { parseArgs } from 'node:util';
import type { Page } from 'playwright-core';
import { Member } from '../e2e/member';
import { FOR_THE_BUNDLER, newPage } from '../e2e/stage';
import { launchBrowser, PHONE } from './browser';
import { Fault, main } from './run';

const SMALL_PHONE = { ...PHONE, viewport: { width: 360, height: 640 } };

const OPTIONS = {
  as: { type: 'string' },
  large: { type: 'boolean' },
  small: { type: 'boolean' },
  full: { type: 'boolean' },
} as const;

/** Takes the picture once nothing is loaded or moves, or after half a minute. */
async function takePicture(page: Page, underWay: Set<unknown>, fullPage?: boolean) {
  let picture: Buffer = Buffer.alloc(0);
  for (let look = 0; look < 60; look++) {
    const former = picture;
    await sleep(500);
    picture = await page.screenshot({ fullPage });
    if (!underWay.size && picture.equals(former)) break;
  }
  return picture;
}

main(async () => {
  const { values, positionals } = parseArgs({ options: OPTIONS, allowPositionals: true });
  const { as, large, small, full } = values;
  const isParams = (text: string) => text.startsWith('{');
  const [target = '/', file = 'shot.png'] = positionals.filter((text) => !isParams(text));
  const params = JSON.parse(positionals.find(isParams) ?? '{}');
  const isPage = target.startsWith('/');
  const address = `http://localhost:${process.env.PORT ?? 8080}`;

  const browser = await launchBrowser();
  try {
    const { page, underWay } = await newPage(await browser.newContext(small ? SMALL_PHONE : PHONE));
    page.setDefaultTimeout(FOR_THE_BUNDLER);
    page.on('console', (entry) => entry.type() === 'error' && console.error(entry.text()));
    page.on('pageerror', (error) => console.error(error));
    // Screens that load ahead would keep the picture waiting.
    await page.addInitScript('phoneScript = (phone) => phone.set({ savesData: true })');
    const url = `${address}${isPage ? target : '/'}${large ? '?large' : ''}`;
    await page.goto(url).catch(() => {
      throw new Fault(`Nothing answers at ${address}: run npm run dev first, or set PORT.`);
    });
    const member = new Member(page);
    if (as) await member.signIn(as);
    if (!isPage) {
      if (as) await member.sees(/^Olá /);
      // The app may not have come that far.
      const opens = `phone.open(${JSON.stringify(target)}, ${JSON.stringify(params)})`;
      await page.waitForFunction(opens, undefined, { timeout: 5000 }).catch(() => {
        const hint = as ? '' : ' Signed out; --as marina signs in.';
        throw new Fault(`No way leads to a screen called "${target}".${hint}`);
      });
    }
    writeFileSync(file, await takePicture(page, underWay, full));
  } finally {
    await browser.close();
  }
});

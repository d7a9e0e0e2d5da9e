// `npm run bench`: how soon a slow phone shows the landing screen at the first visit and a member's
// card at the next ones, each beside an almost empty app on the same stack; how soon a press brings
// the card's token; and how smoothly a long list scrolls.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser, BrowserContext, Page } from 'playwright-core';
import { Member } from '../e2e/member';
import { newPage } from '../e2e/stage';
import { launchBrowser, PHONE } from './browser';
import { buildWeb, WEB_FOLDER } from './build';
import { ended, Fault, main, ROOT, startExpo } from './run';
import { builtApp, serve } from './server';

const LOADS = 9;
const SLOWER = 4;
const EMPTY_FOLDER = path.join(ROOT, 'dist/empty');
/** Stands on the landing screen and on the only screen of the empty app. */
const LANDING = 'Criar nova conta';
/** Stands under number and name on a member's first card. */
const CARD = 'Gerar token';
/** Stands over the token. */
const TOKEN = 'Token gerado com sucesso!';

interface Load {
  'readable after (ms)': number;
  'script until then (kB gzipped)': number;
  'modules run until then': number;
  'long tasks until then (ms)': number;
  'memory (MB)': number;
}

async function buildEmptyApp() {
  mkdirSync(EMPTY_FOLDER, { recursive: true });
  const output = ['--bundle-output', path.join(EMPTY_FOLDER, 'app.js')];
  const entry = ['--entry-file', 'scripts/bench/empty.tsx'];
  const build = startExpo(
    ['export:embed', '--platform', 'web', '--dev', 'false', ...entry, ...output],
    { env: { CI: '1' }, output: () => {} },
  );
  if (await ended(build)) throw new Fault('The empty app could not be built.');

  const page = readFileSync(path.join(ROOT, 'public/index.html'), 'utf8');
  const script = '<script src="/app.js" defer></script></body>';
  writeFileSync(path.join(EMPTY_FOLDER, 'index.html'), page.replace('</body>', script));
}

/**
 * Runs in the page before its own scripts. Phones run the same modules before they show anything,
 * and fetch none, so their number says the most about them.
 */
function countModules() {
  type Define = (factory: (...needs: unknown[]) => unknown, ...rest: unknown[]) => void;
  const page = globalThis as unknown as { modulesRun: number };
  page.modulesRun = 0;
  let define: Define | undefined;
  const counting: Define = (factory, ...rest) =>
    define?.(
      (...needs) => {
        page.modulesRun += 1;
        return factory(...needs);
      },
      ...rest,
    );
  Object.defineProperty(globalThis, '__d', {
    get: () => define && counting,
    set(own: Define) {
      define = own;
    },
  });
}

/** Runs in the page before its own scripts. */
function watchLoading(landmark: string) {
  const times = { readable: 0, longTasks: 0, modules: 0 };
  Object.assign(globalThis, { times });
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) times.longTasks += times.readable ? 0 : duration;
  }).observe({ type: 'longtask', buffered: true });
  new MutationObserver((_, observer) => {
    if (!document.body?.textContent?.includes(landmark)) return;
    observer.disconnect();
    // What is posted from a frame runs once the browser has painted it.
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      times.readable = performance.now();
      times.modules = Reflect.get(globalThis, 'modulesRun');
    };
    requestAnimationFrame(() => port2.postMessage(''));
  }).observe(document, { childList: true, subtree: true });
}

/** Opens the app in a new page. It is readable once the landmark is painted. */
async function open(context: BrowserContext, address: string, landmark: string) {
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  // The compiler of the scripts marks functions with this; the page does not know it.
  await page.addInitScript('globalThis.__name = (value) => value');
  await page.addInitScript(`(${countModules})(); (${watchLoading})(${JSON.stringify(landmark)})`);
  await page.goto(address);
  await page.waitForFunction('times.readable');
  return { page, devtools };
}

async function load(
  context: BrowserContext,
  address: string,
  folder: string,
  landmark: string,
): Promise<Load> {
  const { page, devtools } = await open(context, address, landmark);
  const { readable, longTasks, modules, scripts } = await page.evaluate<{
    readable: number;
    modules: number;
    longTasks: number;
    scripts: string[];
  }>(`({
    ...times,
    scripts: performance.getEntriesByType('resource')
      .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd < times.readable)
      .map(({ name }) => new URL(name).pathname),
  })`);
  const sizes = scripts.map((file) => gzipSync(readFileSync(path.join(folder, file))).length);

  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  await page.close();
  return {
    'readable after (ms)': readable,
    'script until then (kB gzipped)': sizes.reduce((sum, size) => sum + size, 0) / 1000,
    'modules run until then': modules,
    'long tasks until then (ms)': longTasks,
    'memory (MB)': usedSize / 1e6,
  };
}

/** A browser that knows the app: its scripts are cached, and the member is signed in. */
async function knownTo(browser: Browser, address: string, member?: string) {
  const context = await browser.newContext(PHONE);
  const { page } = await newPage(context);
  await page.goto(address);
  if (member) {
    const hands = new Member(page);
    await hands.signIn(member);
    await hands.sees(CARD);
    await hands.reopen();
    await hands.sees(CARD);
  }
  await page.close();
  return context;
}

/** Milliseconds from the press on a card just shown to its token. */
async function tokenTime(context: BrowserContext, address: string) {
  const { page } = await open(context, address, CARD);
  await page.evaluate(`(${watchLoading})(${JSON.stringify(TOKEN)})`);
  const pressed = await page.evaluate<number>('performance.now()');
  await page.getByText(CARD).first().tap();
  await page.waitForFunction('times.readable');
  const shown = await page.evaluate<number>('times.readable');
  await page.close();
  return shown - pressed;
}

function median(values: number[]) {
  return values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;
}

/** Frames per second while the gallery's long list flies by. */
async function scrollRate(browser: Browser, address: string) {
  const page = await browser.newPage(PHONE);
  const devtools = await page.context().newCDPSession(page);
  await page.goto(`${address}/kit/long-list`);
  const firstRow = page.getByText('Rua das Araucárias, 1', { exact: true });
  await firstRow.waitFor();
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const frames = countFrames(page);
  await devtools.send('Input.synthesizeScrollGesture', {
    x: 200,
    y: 700,
    yDistance: -20_000,
    speed: 4000,
    // A made-up finger scrolls nothing in a browser without a window.
    gestureSourceType: 'mouse',
  });
  await page.evaluate('scrolled = true');
  const rate = await frames;
  if (await firstRow.count()) throw new Fault('The long list did not scroll.');
  await page.context().close();
  return rate;
}

const countFrames = (page: Page) =>
  page.evaluate<number>(`new Promise((resolve) => {
    globalThis.scrolled = false;
    const began = performance.now();
    let frames = 0;
    const count = () => {
      frames++;
      if (scrolled) resolve((frames * 1000) / (performance.now() - began));
      else requestAnimationFrame(count);
    };
    requestAnimationFrame(count);
  })`);

type Loads = { app: Load[]; empty: Load[] };

function printTable(title: string, { app, empty }: Loads) {
  const measures = Object.keys(app[0] ?? {}) as (keyof Load)[];
  const rows = measures.map((measure) => {
    const of = (all: Load[]) => median(all.map((each) => each[measure]));
    const [own, least] = [of(app), of(empty)];
    const ratio = Number((own / least).toFixed(2));
    return [measure, { Corvia: Math.round(own), 'empty app': Math.round(least), ratio }];
  });
  console.log(title);
  console.table(Object.fromEntries(rows));
}

main(async () => {
  await buildWeb();
  await buildEmptyApp();
  const app = await serve(builtApp(WEB_FOLDER));
  const empty = await serve(builtApp(EMPTY_FOLDER));
  const browser = await launchBrowser();

  const first: Loads = { app: [], empty: [] };
  for (let i = 0; i < LOADS; i++) {
    const stranger = await browser.newContext(PHONE);
    first.app.push(await load(stranger, app.address, WEB_FOLDER, LANDING));
    first.empty.push(await load(stranger, empty.address, EMPTY_FOLDER, LANDING));
    await stranger.close();
  }
  printTable('The landing screen, at the first visit:', first);

  const member = await knownTo(browser, app.address, 'marina');
  const visitor = await knownTo(browser, empty.address);
  const next: Loads = { app: [], empty: [] };
  const tokens: number[] = [];
  for (let i = 0; i < LOADS; i++) {
    next.app.push(await load(member, app.address, WEB_FOLDER, CARD));
    next.empty.push(await load(visitor, empty.address, EMPTY_FOLDER, LANDING));
    tokens.push(await tokenTime(member, app.address));
  }
  printTable("A member's card, at the next visits:", next);
  console.log(`Its token is there ${Math.round(median(tokens))} ms after the press.`);

  const rate = await scrollRate(browser, app.address);
  console.log(`A long list scrolls at ${Math.round(rate)} frames per second.`);

  await browser.close();
  await Promise.all([app.close(), empty.close()]);
});

// Where journeys take place: the app, a page for each, and pictures of what went wrong.
import path from 'node:path';
import type { BrowserContext, Request } from 'playwright-core';
import { buildWeb, WEB_FOLDER } from '../scripts/build';
import { ROOT } from '../scripts/run';
import { type App, builtApp, liveApp } from '../scripts/server';

/** Port of a running bundler, one more than that of `npm run dev`: then nothing is built. */
const { BUNDLER } = process.env;

/** Milliseconds: a bundler takes long over each screen that is opened for the first time. */
export const FOR_THE_BUNDLER = 180_000;
const TIMEOUT = BUNDLER ? FOR_THE_BUNDLER : 30_000;

export async function appUnderTest(): Promise<App> {
  if (BUNDLER) return liveApp(Number(BUNDLER));
  await buildWeb();
  return builtApp(WEB_FOLDER);
}

/** Runs in the page: presses "Pular" before the guided tour is painted, whatever led to it. */
function skipTours() {
  new MutationObserver(() => {
    const skip = document.querySelector<HTMLElement>('[data-testid="tour"] [role="link"]');
    if (skip?.checkVisibility()) skip.click();
  }).observe(document, { childList: true, subtree: true, attributeFilter: ['aria-hidden'] });
}

/** A page for the app, the errors that nobody will have caught in it, and what it waits for. */
export async function newPage(context: BrowserContext, { tour = false } = {}) {
  const page = await context.newPage();
  page.setDefaultTimeout(TIMEOUT);
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  const underWay = new Set<Request>();
  page.on('request', (request) => underWay.add(request));
  page.on('requestfinished', (request) => underWay.delete(request));
  page.on('requestfailed', (request) => underWay.delete(request));
  // The compiler of the tests marks functions with this; the page does not know it.
  await page.addInitScript('globalThis.__name = (value) => value');
  if (!tour) await page.addInitScript(skipTours);
  return { page, errors, underWay };
}

/** Where the picture of that title is kept. */
export const pictureOf = (folder: string, title: string) =>
  path.join(ROOT, 'dist', folder, `${title.replace(/\W+/g, '-')}.png`);
